import {HeaderButton} from '@/components/Header';
import {InputScrollView} from '@/components/kit';
import {Page} from '@/components/Page';
import {RowForm} from '@/components/RowForm';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useSettle} from '@/services/useUnsent';
import {useUnsentForm} from '@/services/useUnsentForm';
import {useStores} from '@/stores';
import type {CheckoutParams, OtherInfo} from '../routes';

/** When an order is wanted, how it is to be packed, and what else the buyer asks for. Nothing of it has to be told. */
export default function FillOtherInfo({route}: PageProps<CheckoutParams, 'FillOtherInfo'>) {
  const navigation = usePageNavigation();
  const {confirmOrderStore} = useStores();
  const {deliveryTime, pageRequire, restsRequire}: OtherInfo = confirmOrderStore.orderInfo;
  const form = useUnsentForm<OtherInfo>({deliveryTime, pageRequire, restsRequire});
  const settle = useSettle();

  function confirm() {
    settle();
    const info = form.getValues();
    route.params.getOtherInfo?.(info);
    confirmOrderStore.setOrderInfo(info);
    navigation.goBack();
  }

  return (
    <Page
      title={formatMessage({id: 'electronic.other'})}
      extraText={<HeaderButton label={formatMessage({id: 'electronic.confirm'})} onPress={confirm} />}
    >
      <InputScrollView>
        <RowForm
          form={form}
          cards={[
            {
              rows: [
                {
                  kind: 'date',
                  name: 'deliveryTime',
                  label: formatMessage({id: 'electronic.data'}),
                  placeholder: formatMessage({id: 'electronic.select'}),
                  minDate: new Date(),
                },
                {
                  name: 'pageRequire',
                  label: formatMessage({id: 'electronic.pack'}),
                  placeholder: formatMessage({id: 'electronic.fill'}),
                },
                {
                  name: 'restsRequire',
                  label: formatMessage({id: 'electronic.requirement'}),
                  placeholder: formatMessage({id: 'electronic.fill'}),
                },
              ],
            },
          ]}
        />
      </InputScrollView>
    </Page>
  );
}
