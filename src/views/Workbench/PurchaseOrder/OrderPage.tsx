import type {ComponentProps, ReactNode} from 'react';
import {PublicApi} from '@/api';
import type {PurchaseOrder} from '@/api/types/order';
import {useLoaded} from '@/services/useLoaded';
import {DocumentPage, type DocumentView, orderWays, StatusTabs, stateIn} from '../document';
import type {DocumentParams} from '../documentParams';
import {OrderFields} from './OrderFields';
import {OrderGoods} from './OrderGoods';
import {EXTERNAL_STATE, INTERIOR_STATE} from './orderStates';
import {headLineOf} from './orderTexts';

type Props = Omit<ComponentProps<typeof OrderFields>, 'order'> &
  DocumentParams & {
    title: string;
    /** In place of the first goods. */
    headLine?: (order: PurchaseOrder) => string;
    /** Tabs before and behind those that every order has. */
    before?: (order: PurchaseOrder, reload: () => void) => DocumentView['tabs'];
    behind?: (order: PurchaseOrder) => DocumentView['tabs'];
    foot?: (order: PurchaseOrder, reload: () => void) => ReactNode;
  };

/** The page of one purchase order: its fields, its goods and its way, with what a step adds. */
export function OrderPage({id, refresh, title, headLine, ...look}: Props) {
  const {before, behind, foot, ...fields} = look;
  const order = useLoaded(() => PublicApi.getOrderMobileBuyerDetail({orderId: id, orderNo: ''}), [id], {
    refreshOnReturn: true,
  });
  return (
    <DocumentPage title={title} of={order} onBack={refresh}>
      {loaded => ({
        headLine: headLine?.(loaded) ?? headLineOf(loaded.orderProductRequests),
        states: [
          stateIn(EXTERNAL_STATE, loaded.externalState),
          stateIn(INTERIOR_STATE, loaded.interiorState),
        ],
        tabs: [
          ...(before?.(loaded, order.reload) ?? []),
          {title: 'workbench.dingdanxinxi', content: <OrderFields order={loaded} {...fields} />},
          {title: 'workbench.dingdanshangpin', content: <OrderGoods order={loaded} />},
          {
            title: 'workbench.shenhezhuangtai',
            isList: true,
            content: <StatusTabs ways={orderWays(loaded)} />,
          },
          ...(behind?.(loaded) ?? []),
        ],
        foot: foot?.(loaded, order.reload),
      })}
    </DocumentPage>
  );
}
