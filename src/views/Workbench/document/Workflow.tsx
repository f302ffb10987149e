import {useRef} from 'react';
import {type LayoutChangeEvent, ScrollView, StyleSheet, Text, View} from 'react-native';
import type {WorkflowRecord, WorkflowStep} from '@/api/types/workflow';
import {Nothing} from '@/components/Loaded';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {timeText} from './Sections';

/** The least width of a step. */
const STEP = 90;

type Props = {steps: WorkflowStep[] | null | undefined; records: WorkflowRecord[] | null | undefined};

/** The way of a document: how far it has come, and who has done what with it, newest first. */
export function Workflow({steps, records}: Props) {
  const styles = useStyles(createStyles);
  return (
    <>
      <SectionCard title={formatMessage({id: 'workbench.liuzhuanjindu'})} bodyStyle={styles.body}>
        <Steps steps={steps ?? []} />
      </SectionCard>
      <SectionCard title={formatMessage({id: 'workbench.liuzhuanjilu'})} bodyStyle={styles.body}>
        {records?.length ? (
          records.map((record, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a record is known by its place.
            <Record key={position} record={record} isNewest={!position} />
          ))
        ) : (
          <Nothing>{formatMessage({id: 'workbench.zanwuliuzhuanji'})}</Nothing>
        )}
      </SectionCard>
    </>
  );
}

function Steps({steps}: {steps: WorkflowStep[]}) {
  const styles = useStyles(createStyles);
  const scroller = useRef<ScrollView>(null);
  const next = steps.findIndex(({isExecute}) => !isExecute);
  // What comes next stands in sight, with what was done last beside it.
  const show = ({nativeEvent}: LayoutChangeEvent) =>
    scroller.current?.scrollTo({x: nativeEvent.layout.x - STEP, animated: false});
  return (
    <ScrollView ref={scroller} horizontal showsHorizontalScrollIndicator={false}>
      {steps.map(({operationalProcess, roleName, isExecute}, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two steps may have one name.
        <View key={position} onLayout={position === next ? show : undefined} style={styles.step}>
          <View style={styles.track}>
            <View style={[styles.dot, !isExecute && styles.ahead]} />
            {position < steps.length - 1 && <View style={[styles.bar, !isExecute && styles.ahead]} />}
          </View>
          <Text style={styles.stepName}>{operationalProcess}</Text>
          {Boolean(roleName) && <Text style={styles.role}>{roleName}</Text>}
        </View>
      ))}
    </ScrollView>
  );
}

function Record({record, isNewest}: {record: WorkflowRecord; isNewest: boolean}) {
  const styles = useStyles(createStyles);
  const past = !isNewest && styles.past;
  return (
    <View style={styles.record}>
      <View style={styles.rail}>
        <View style={[styles.dot, !isNewest && styles.ahead]} />
        <View style={styles.line} />
      </View>
      <View style={styles.what}>
        <View style={styles.first}>
          <Text style={[styles.operation, past]}>{record.operation}</Text>
          <Text style={styles.time}>{timeText(record.operationTime)}</Text>
        </View>
        {Boolean(record.roleName) && <Text style={[styles.detail, past]}>{record.roleName}</Text>}
        {Boolean(record.auditOpinion) && <Text style={styles.opinion}>{record.auditOpinion}</Text>}
      </View>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    body: {paddingTop: paddings['padding-s']},
    dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: colors.primary},
    ahead: {backgroundColor: colors.line},
    step: {minWidth: STEP, paddingBottom: paddings['padding-xs']},
    track: {flexDirection: 'row', alignItems: 'center', marginBottom: margins['margin-xs']},
    bar: {flex: 1, height: 2, backgroundColor: colors.primary},
    stepName: {marginRight: margins['margin-s'], fontSize: 12, lineHeight: 18, color: fonts.black1},
    role: {marginRight: margins['margin-s'], fontSize: 12, lineHeight: 18, color: fonts.black3},
    record: {flexDirection: 'row', gap: margins['margin-s']},
    rail: {alignItems: 'center', paddingTop: 6},
    line: {flex: 1, width: 1, marginTop: 4, marginBottom: -2, backgroundColor: colors.line},
    what: {flex: 1, gap: margins['margin-xxs'], paddingBottom: paddings['padding-m']},
    first: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    operation: {flex: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: fonts.black1},
    time: {fontSize: 12, color: fonts.black3},
    detail: {fontSize: 12, lineHeight: 18, color: fonts.black1},
    past: {color: fonts.black3},
    opinion: {
      padding: paddings['padding-xs'],
      borderRadius: 4,
      fontSize: 12,
      lineHeight: 18,
      color: fonts.black2,
      backgroundColor: colors.field,
    },
  });
