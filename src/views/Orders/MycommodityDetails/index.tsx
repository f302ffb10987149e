import {useState} from 'react';
import {PublicApi} from '@/api';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {Page} from '@/components/Page';
import {Tappable} from '@/components/Tappable';
import {science} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import type {OrdersParams} from '../routes';
import {OrderView} from './OrderView';

/** One order of the buyer: where it stands, what is in it, and what he can do next. */
export default function MycommodityDetails({route}: PageProps<OrdersParams, 'MycommodityDetails'>) {
  const navigation = usePageNavigation();
  const {orderId, categoryIndex} = route.params;
  const [title, setTitle] = useState('');
  // Also after a payment on a page above, in another app or on another phone.
  const order = useLoaded(() => PublicApi.getOrderMobileBuyerDetail({orderId}), [orderId], {
    refreshOnReturn: true,
  });
  const leave = () => navigation.popTo('MycommodityList', {Index: categoryIndex});

  return (
    <Page
      backgroundColor={science.colors.primary}
      title={title}
      back={
        <Tappable accessibilityLabel={formatMessage({id: 'common.fanhui'})} hitSlop={10} onPress={leave}>
          <Icons name="arrowleft" size={24} color="#FFFFFF" />
        </Tappable>
      }
    >
      <Loaded of={order}>
        {data => (
          <OrderView
            order={data}
            opened={route.params}
            reload={order.reload}
            leave={leave}
            onTitle={setTitle}
          />
        )}
      </Loaded>
      <LoadingOverlay />
    </Page>
  );
}
