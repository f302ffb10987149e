import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import type {OperationRecord} from '@/api/types/afterSale';
import {PagedList} from '@/components/PagedList';
import {Radio, RadioButton} from '@/components/Radio';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';
import {RecordLine, StepTrack} from '@/components/Workflow';
import type {AfterSaleKind, Applications} from '@/services/afterSale';
import {formatMessage} from '@/services/text';
import {usePagedList} from '@/services/usePagedList';
import {findLastIndexFlowState} from '@/services/utilities';

type Side = 'outer' | 'inner';
type Props = {kind: AfterSaleKind; id: number; application: Applications[AfterSaleKind]};

const PAGE_SIZE = 8;

const RECORDS = {
  refund: {
    outer: PublicApi.getAsMobileReturnGoodsPageOuterWorkflowRecordByConsumer,
    inner: PublicApi.getAsMobileReturnGoodsPageInnerWorkflowRecordByConsumer,
  },
  exchange: {
    outer: PublicApi.getAsMobileReplaceGoodsPageOuterWorkflowRecordByConsumer,
    inner: PublicApi.getAsMobileReplaceGoodsPageInnerWorkflowRecordByConsumer,
  },
};

/** How far an application has come, and what has happened to it; the newest stands last. */
export function Circulation({kind, id, application}: Props) {
  const styles = useStyles(createStyles);
  const [side, setSide] = useState<Side>('outer');
  const list = usePagedList<OperationRecord>(
    async current => {
      // A repair brings its records along.
      if (kind === 'repair')
        return {
          code: 1000,
          message: '',
          data: ('outerRecordList' in application && application.outerRecordList) || [],
        };
      const query = {dataId: String(id), current: String(current), pageSize: String(PAGE_SIZE)};
      return RECORDS[kind][side](query);
    },
    [kind, id, side],
    {pageSize: PAGE_SIZE},
  );
  const hasInner = kind !== 'repair';
  const tasks = application.outerTaskList ?? [];
  // Steps that were left out on the way are behind the application, too.
  const reached = findLastIndexFlowState(tasks);

  const head = (
    <View style={styles.head}>
      <SectionCard title={formatMessage({id: 'shop.circulation.out'})}>
        <StepTrack
          steps={tasks.map(({taskName, roleName}, index) => ({
            name: taskName,
            role: roleName,
            isDone: index <= reached,
          }))}
        />
      </SectionCard>
      <SectionCard
        style={styles.recordHead}
        title={formatMessage({id: hasInner ? 'shop.circulation.record' : 'shop.circulation.recordOut'})}
        extra={
          hasInner && (
            <Radio.Group<Side> value={side} onChange={setSide}>
              <RadioButton size="small" value="outer">
                {formatMessage({id: 'shop.site.out'})}
              </RadioButton>
              <RadioButton size="small" value="inner">
                {formatMessage({id: 'shop.site.inner'})}
              </RadioButton>
            </Radio.Group>
          )
        }
        bodyStyle={styles.noBody}
      />
    </View>
  );
  return (
    <PagedList
      list={list}
      head={head}
      keyOf={record => `${record.operateTime} ${record.operate}`}
      row={({operate, operateTime, roleName, operator, opinion}, position) => (
        <View style={styles.record}>
          <RecordLine
            what={operate}
            when={operateTime}
            who={(side === 'inner' && operator) || roleName || operator}
            opinion={opinion}
            isNewest={position === list.rows.length - 1}
          />
        </View>
      )}
      endText=""
      contentStyle={styles.rows}
    />
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    rows: {padding: paddings['padding-xs']},
    head: {gap: margins['margin-xs']},
    recordHead: {borderBottomLeftRadius: 0, borderBottomRightRadius: 0},
    noBody: {padding: 0},
    record: {
      paddingTop: paddings['padding-s'],
      paddingHorizontal: paddings['padding-s'],
      backgroundColor: colors.card,
    },
  });
