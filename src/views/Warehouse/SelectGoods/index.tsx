import type {PageProps} from '@/services/navigation';
import {StockGoodsPicker} from '../bill/StockGoodsPicker';
import type {WarehouseParams} from '../routes';

/** The goods of a warehouse bill for a return or an exchange. */
export default function SelectGoods({route: {params}}: PageProps<WarehouseParams, 'SelectGoods'>) {
  const {productData, value = [], onSubmit} = params;
  return <StockGoodsPicker value={value} billable={productData} onSubmit={onSubmit} />;
}
