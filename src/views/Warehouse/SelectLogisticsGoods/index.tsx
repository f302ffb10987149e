import {Input} from '@/components/kit';
import {cleanEntry} from '@/components/RowForm';
import type {PageProps} from '@/services/navigation';
import {asUnit, formatMessage, joinTexts} from '@/services/text';
import {GoodsPicker} from '../GoodsPicker';
import type {WarehouseParams} from '../routes';
import {askShippable, SHIPMENT_FIGURES} from '../shipments';

/** The goods of a logistics order, picked from those of the document that it ships. */
export default function SelectLogisticsGoods({
  route: {params},
}: PageProps<WarehouseParams, 'SelectLogisticsGoods'>) {
  const {value = [], onSubmit} = params;
  return (
    <GoodsPicker
      isOnce
      value={value}
      titles={{
        goods: formatMessage({id: 'logistics.list.sp'}),
        chosen: formatMessage({id: 'logistics.sp.yx'}),
      }}
      searchHint={formatMessage({id: 'logistics.ple.pl_pp'})}
      countText={count => joinTexts(count, asUnit(formatMessage({id: 'logistics.other.gsp'})))}
      nextText={formatMessage({id: 'logistics.edit.yxsp'})}
      ask={(paging, productName) => askShippable(params, {...paging, productName})}
      goodsName={goods => goods.productName}
      facts={goods => [
        ['logistics.other.pp', goods.productCategoryName],
        ['logistics.other.pl', goods.productBrandName],
      ]}
      keyOf={line => line.productId}
      nameOf={line => line.productName}
      lineOf={({id: _, ...line}) => line}
      fields={(line, change) =>
        SHIPMENT_FIGURES.map(({name, label, placeholder}) => (
          <Input
            key={name}
            labelText={formatMessage({id: label})}
            placeholder={formatMessage({id: placeholder})}
            inputMode="decimal"
            value={line[name]}
            onChange={text => change({...line, [name]: cleanEntry('quantity', text)})}
            style={{textAlign: 'right'}}
          />
        ))
      }
      faultOf={({productName: data, amount, carton}) =>
        (!amount && formatMessage({id: 'logistics.qingtianxiedeshu', data})) ||
        (!carton && formatMessage({id: 'logistics.qingtianxiedexs', data}))
      }
      onSubmit={onSubmit}
    />
  );
}
