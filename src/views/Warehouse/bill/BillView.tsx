import {InfoList} from '@/components/InfoList';
import {formatMessage, type TextId} from '@/services/text';
import {BillGoods, type ShownLine} from './BillGoods';
import {BillOrigin, type BillOriginRecord} from './BillOrigin';

type Props = {
  typeName?: string;
  warehouse?: string;
  time: string;
  bill: Partial<BillOriginRecord> & {invoicesAbstract?: string; inventoryRole?: string};
  /** Names of the kinds of documents that a bill belongs to. */
  originNames?: Record<number, TextId | undefined>;
  isReceipt?: boolean;
  lines: ShownLine[];
};

/** A warehouse bill to read. */
export const BillView = ({typeName, warehouse, time, bill, originNames, isReceipt, lines}: Props) => (
  <>
    <InfoList
      dataSource={[
        {label: 'stockSellStorage.jibenxinxi', isTitle: true},
        {label: 'stockSellStorage.danjuleixing', extra: typeName},
        {label: 'stockSellStorage.duiyingcangku', extra: warehouse},
        {label: 'stockSellStorage.danjuzhaiyao', extra: bill.invoicesAbstract},
        {label: 'stockSellStorage.danjushijian', extra: time},
        {label: 'stockSellStorage.cangkurenyuan', extra: bill.inventoryRole},
      ]}
    />
    <BillOrigin bill={bill} names={originNames} isReceipt={isReceipt} />
    <BillGoods title={formatMessage({id: 'stockSellStorage.danjumingxi'})} lines={lines} />
  </>
);
