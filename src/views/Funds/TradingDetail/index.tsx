import {dateFormat} from '@/services/dates';
import {writeMoney} from '@/services/money';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {RecordPage} from '../RecordPage';
import type {FundsParams} from '../routes';
import {TradeMark} from '../TradeMark';
import {OPERATION_MAP, RECORDS, STATUS_MAP} from '../tradeKinds';

/** One record of a balance account, as its list has handed it over. */
export default function TradingDetail({route: {params}}: PageProps<FundsParams, 'TradingDetail'>) {
  const {type, tradeCode, tradeTime, tradeMoney, remark} = params;
  const operation = OPERATION_MAP[params.operation];
  const status = STATUS_MAP[params.status];
  const name = operation ? formatMessage({id: operation.title}) : '';
  const state = status && {text: formatMessage({id: status.title}), color: status.color};
  const amount = `${operation?.sign ?? ''} ${writeMoney(tradeMoney)}`.trim();
  const kind = RECORDS[type] ?? RECORDS.TRADING;
  return (
    <RecordPage
      title={formatMessage({id: kind.one})}
      mark={operation && <TradeMark {...operation} size={24} />}
      name={name}
      amount={amount}
      status={state}
      rows={[
        ['pay.trade.water', tradeCode],
        ['pay.trade.project', name],
        ['pay.trade.amount', amount],
        ['pay.trade.time', dateFormat(tradeTime)],
        ['pay.unit.status', state?.text],
        ['pay.unit.remark', remark],
      ]}
    />
  );
}
