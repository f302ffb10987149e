import {useMemo, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {DatePicker, Icons} from '@/components/kit';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {dateFormat} from '@/services/dates';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {usePagedList} from '@/services/usePagedList';
import type {FundsParams, TradeKind} from '../routes';
import {TradeMark} from '../TradeMark';
import {OPERATION_MAP, RECORDS, STATUS_MAP} from '../tradeKinds';
import {byMonth, type ListedRecord, yearUntil} from './months';

const PAGE_SIZE = 1000;

/** The records of one kind on one account, over the year until today or until a chosen day. */
export default function TradingRecord({route: {params}}: PageProps<FundsParams, 'TradingRecord'>) {
  const styles = useStyles(createStyles);
  const {acccountId, type} = params;
  const {list: title, operations} = RECORDS[type] ?? RECORDS.TRADING;
  // Another `Date` asks again, also for the same day.
  const [lastDay, setLastDay] = useState<Date>();
  const [isChoosing, setIsChoosing] = useState(false);

  const {rows, ...list} = usePagedList(
    current =>
      PublicApi.postPayMobileAssetAccountGetAccountTradeRecord({
        ...yearUntil(lastDay ?? new Date()),
        memberAssetAccountId: acccountId,
        operationList: operations,
        pageSize: PAGE_SIZE,
        current,
      }),
    [lastDay],
    {pageSize: PAGE_SIZE},
  );
  const listed = useMemo(() => byMonth(rows), [rows]);
  const row = useMemo(() => recordLine(type), [type]);

  return (
    <Page
      title={formatMessage({id: title})}
      extraText={
        <Tappable hitSlop={12} onPress={() => setIsChoosing(true)} style={styles.year}>
          <Text style={styles.yearText}>
            {lastDay ? dateFormat(lastDay, 'YYYY') : formatMessage({id: 'pay.quanb'})}
          </Text>
          <Icons name="caretdown" size={12} color={science.fonts.black2} />
        </Tappable>
      }
    >
      <PagedList
        list={{...list, rows: listed}}
        row={row}
        keyOf={({record}) => record.tradeCode}
        empty={formatMessage({id: 'pay.status.no'})}
        endText={`${formatMessage({id: 'pay.status.noMore'})}~`}
        contentStyle={styles.list}
      />
      <DatePicker
        visible={isChoosing}
        maxDate={Date.now()}
        toggle={() => setIsChoosing(false)}
        onConfirm={day => {
          setLastDay(new Date(day));
          setIsChoosing(false);
        }}
      />
    </Page>
  );
}

const recordLine = (type: TradeKind) => (listed: ListedRecord) => <RecordLine {...listed} type={type} />;

function RecordLine({record, month, isLast, type}: ListedRecord & {type: TradeKind}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const operation = OPERATION_MAP[record.operation];
  const status = STATUS_MAP[record.status];
  return (
    <>
      {month && (
        <Text accessibilityRole="header" style={styles.month}>
          {month}
        </Text>
      )}
      <Tappable
        onPress={() => navigation.navigate('TradingDetail', {...record, type})}
        style={[styles.record, isLast && styles.last]}
      >
        {operation && <TradeMark {...operation} />}
        <View style={styles.texts}>
          <Text style={styles.name}>{operation && formatMessage({id: operation.title})}</Text>
          <Text style={styles.time}>{dateFormat(record.tradeTime, 'Y-M-D H:m:s')}</Text>
        </View>
        <View style={styles.outcome}>
          <Text style={styles.amount}>{`${operation?.sign ?? ''}${record.tradeMoney}`}</Text>
          <Text style={[styles.time, operation && {color: operation.color}]}>
            {status && formatMessage({id: status.title})}
          </Text>
        </View>
      </Tappable>
    </>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    year: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs']},
    yearText: {fontSize: 14, color: fonts.black2},
    list: {paddingHorizontal: paddings['padding-xs']},
    month: {
      marginTop: margins['margin-xs'],
      padding: paddings['padding-s'],
      borderTopLeftRadius: 8,
      borderTopRightRadius: 8,
      fontSize: 15,
      fontWeight: 'bold',
      color: fonts.black1,
      backgroundColor: colors.card,
    },
    record: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      backgroundColor: colors.card,
    },
    last: {borderBottomLeftRadius: 8, borderBottomRightRadius: 8},
    texts: {flex: 1, gap: margins['margin-xxs']},
    outcome: {alignItems: 'flex-end', gap: margins['margin-xxs']},
    name: {fontSize: 15, lineHeight: 22, color: fonts.black1},
    amount: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: fonts.black1},
    time: {fontSize: 12, lineHeight: 18, color: fonts.black3},
  });
