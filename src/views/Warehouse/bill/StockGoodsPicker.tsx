import {useState} from 'react';
import {PublicApi} from '@/api';
import {Cell} from '@/components/Cell';
import {ChoiceSheet, type ChoiceSheetProps} from '@/components/ChoiceSheet';
import {Toast} from '@/components/kit';
import {Stepper} from '@/components/Stepper';
import {formatMessage} from '@/services/text';
import {GoodsPicker} from '../GoodsPicker';
import type {BillableGoods, BillLine} from '../routes';
import {isRepeated, lineOf, standFor, withCount} from './lines';

type Props = {
  value: BillLine[];
  /** Goods of the order or the application that a line can stand for. */
  billable: ChoiceSheetProps<BillableGoods>['of'];
  /** A receipt counts whole pieces, and takes in all that was bought unless told otherwise. */
  isReceipt?: boolean;
  startsChosen?: boolean;
  onSubmit?: (lines: BillLine[]) => void;
};

const RECEIPT = 'workbench.purchaseOrder.common.productList1';
const PICKING = `${RECEIPT}.components.productListBox` as const;

const receiptTexts = () => ({
  titles: {
    goods: formatMessage({id: `${RECEIPT}.menuMap.1`}),
    chosen: formatMessage({id: `${RECEIPT}.menuMap.2`}),
  },
  nextText: formatMessage({id: `${PICKING}.fillText`}),
  addedText: formatMessage({id: `${PICKING}.show.1`}),
  noneText: formatMessage({id: `${PICKING}.show.2`}),
});

const billTexts = () => ({
  titles: {
    goods: formatMessage({id: 'stockSellStorage.huopinliebiao'}),
    chosen: formatMessage({id: 'stockSellStorage.yixuanhuopin'}),
  },
  nextText: formatMessage({id: 'stockSellStorage.bianjiyixuanhuopin'}),
});

/** Goods of the buyer's own catalogue become the lines of a warehouse bill. */
export const StockGoodsPicker = ({billable, isReceipt = false, ...rest}: Props) => (
  <GoodsPicker
    {...rest}
    {...(isReceipt ? receiptTexts() : billTexts())}
    searchHint={formatMessage({id: 'stockSellStorage.huopinmingchenghuohao'})}
    countText={count => formatMessage({id: 'stockSellStorage.gehuopin', data: count})}
    ask={(paging, name) => PublicApi.getProductMobileGoodsGetGoodsList({...paging, name})}
    goodsName={goods => goods.name}
    facts={goods => [
      ['stockSellStorage.guigexinghao', goods.type],
      ['stockSellStorage.huohao', goods.code],
      ['stockSellStorage.pinlei', goods.customerCategory?.name],
      ['stockSellStorage.pinpai', goods.brand?.name],
    ]}
    keyOf={line => line.billId}
    nameOf={line => line.goodName}
    lineOf={lineOf}
    fields={(line, change, lines) => (
      <LineFields line={line} lines={lines} billable={billable} isReceipt={isReceipt} onChange={change} />
    )}
    faultOf={({productId, goodName, count}) =>
      (!productId && formatMessage({id: 'stockSellStorage.sel_deguanlianshangpin', data: goodName})) ||
      (!count && formatMessage({id: 'stockSellStorage.write_deshuliang', data: goodName}))
    }
  />
);

type LineFieldsProps = Required<Pick<Props, 'billable' | 'isReceipt'>> & {
  line: BillLine;
  lines: BillLine[];
  onChange: (line: BillLine) => void;
};

/** What a line stands for, and how many. */
function LineFields({line, lines, billable, isReceipt, onChange}: LineFieldsProps) {
  const [isOpen, setIsOpen] = useState(false);
  const {productId, productName, productRecordId, purchaseCount, count} = line;

  function choose(goods: BillableGoods) {
    if (isRepeated(lines, line, goods)) {
      Toast.show(formatMessage({id: 'stockSellStorage.cunzaixiangtonghuopinshang'}));
      return;
    }
    onChange(standFor(line, goods, isReceipt ? goods.purchaseCount : count));
  }

  return (
    <>
      <Cell customStyle={{paddingHorizontal: 0}}>
        <Cell.Item
          clickable
          hasArrow
          title={formatMessage({
            id: isReceipt ? 'workbench.dingdanshangpin：' : 'stockSellStorage.guanlianshangpin',
          })}
          value={productName}
          placeholder={formatMessage({id: 'stockSellStorage.qingxuanze'})}
          onPress={() => setIsOpen(true)}
        />
        <Cell.Item
          title={formatMessage({
            id: isReceipt ? 'workbench.rukushuliang：' : 'stockSellStorage.danjushuliang_',
          })}
          value={
            <Stepper
              value={count}
              min={isReceipt ? 1 : 0.001}
              max={productId ? purchaseCount : count}
              disabled={!productId}
              onCount={next => onChange(withCount(line, next))}
            />
          }
        />
      </Cell>
      <ChoiceSheet
        visible={isOpen}
        title={formatMessage({id: 'stockSellStorage.xuanzeshangpin'})}
        of={billable}
        option={goods => ({
          value: goods.productRecordId,
          label: goods.productName,
          extra: `X${goods.purchaseCount}`,
        })}
        value={productRecordId}
        confirmText={formatMessage({id: 'stockSellStorage.queding'})}
        onChoose={choose}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
