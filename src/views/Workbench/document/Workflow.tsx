import {StyleSheet} from 'react-native';
import type {WorkflowRecord, WorkflowStep} from '@/api/types/workflow';
import {Nothing} from '@/components/Loaded';
import {SectionCard} from '@/components/SectionCard';
import {spacing} from '@/components/theme';
import {RecordLine, StepTrack} from '@/components/Workflow';
import {formatMessage} from '@/services/text';
import {timeText} from './Sections';

type Props = {steps: WorkflowStep[] | null | undefined; records: WorkflowRecord[] | null | undefined};

/** The way of a document: how far it has come, and who has done what with it, newest first. */
export const Workflow = ({steps, records}: Props) => (
  <>
    <SectionCard title={formatMessage({id: 'workbench.liuzhuanjindu'})} bodyStyle={styles.body}>
      <StepTrack
        steps={(steps ?? []).map(({operationalProcess, roleName, isExecute}) => ({
          name: operationalProcess,
          role: roleName,
          isDone: Boolean(isExecute),
        }))}
      />
    </SectionCard>
    <SectionCard title={formatMessage({id: 'workbench.liuzhuanjilu'})} bodyStyle={styles.body}>
      {records?.length ? (
        records.map((record, position) => (
          <RecordLine
            // biome-ignore lint/suspicious/noArrayIndexKey: a record is known by its place.
            key={position}
            what={record.operation}
            when={timeText(record.operationTime)}
            who={record.roleName}
            opinion={record.auditOpinion}
            isNewest={!position}
          />
        ))
      ) : (
        <Nothing>{formatMessage({id: 'workbench.zanwuliuzhuanji'})}</Nothing>
      )}
    </SectionCard>
  </>
);

const styles = StyleSheet.create({body: {paddingTop: spacing['padding-s']}});
