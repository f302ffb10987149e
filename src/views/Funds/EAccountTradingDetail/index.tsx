import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {RecordPage} from '../RecordPage';
import type {FundsParams} from '../routes';
import {TradeTypeMark} from '../TradeMark';

/** One change of the e-account, in the words of the payment provider. */
export default function EAccountTradingDetail({route}: PageProps<FundsParams, 'EAccountTradingDetail'>) {
  const {detail} = route.params;
  return (
    <RecordPage
      title={formatMessage({id: 'pay.detail.trade'})}
      mark={<TradeTypeMark type={detail.tradeType} size={24} />}
      name={detail.tradeType}
      amount={detail.chgAmount}
      rows={[
        ['pay.trade.bizOrderNo', detail.bizOrderNo],
        ['pay.trade.water', detail.tradeNo],
        ['pay.trade.chgAmount', detail.chgAmount],
        // The ids of these two texts are the wrong way round: 原始金额 is what was there before.
        ['pay.trade.curAmount', detail.oriAmount],
        ['pay.trade.oriAmount', detail.curAmount],
        ['pay.trade.changeTime', detail.changeTime],
        ['pay.trade.tradeType', detail.tradeType],
        ['pay.trade.subTradeType', detail.type],
        ['pay.trade.eRemark', detail.remark],
      ]}
    />
  );
}
