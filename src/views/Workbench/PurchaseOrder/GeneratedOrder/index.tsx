import {useState} from 'react';
import {PublicApi} from '@/api';
import type {Digits} from '@/api/types/common';
import type {QuotationForOrder} from '@/api/types/inquiry';
import type {Instalment} from '@/api/types/order';
import {FormFrame} from '@/components/FormFrame';
import {Loaded} from '@/components/Loaded';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import type {DocumentParams} from '../../documentParams';
import {type OrderDraft, OrderForm} from '../OrderForm';
import type {Receiver} from '../OrderForm/draft';
import {agreedReceiver} from './agreedReceiver';
import {useGenerate} from './useGenerate';

/** An order whose goods are paid at once, without audits. */
const PAID_AT_ONCE = 24;
/** The number under which the gateway keeps the trading rules of such orders. */
const RULE = 7;

type Props = {route: {params: DocumentParams}};

/** Makes a purchase order of a quotation that was accepted. */
export default function GeneratedOrder({route: {params}}: Props) {
  const {id} = params;
  const shopId = useStores().userStore.shopAndSite?.shopId;
  const quotation = useLoaded(
    () => PublicApi.getOrderMobileNotarizeEnquiryProductQuotationDetails({id}),
    [id],
  );
  const {data} = quotation;
  const plan = useLoaded(() => {
    if (!data?.products?.length) return undefined;
    const {products, supplyMembersId: memberId, supplyMembersRoleId: memberRoleId, orderModel} = data;
    const {productId} = products[0];
    return PublicApi.getOrderMobileInitializationPaymentInformation({
      ...{productId, memberId, memberRoleId, orderModel, shopId},
    });
  }, [data, shopId]);
  const rule = useLoaded(() => {
    if (!data?.products?.length) return undefined;
    const {productId, memberId, memberRoleId} = data.products[0];
    return PublicApi.getOrderMobileTradingRulesByProductId({
      ...{productId, memberId, memberRoleId, shopId, orderModelId: RULE},
    });
  }, [data, shopId]);

  const receiver = useLoaded(() => agreedReceiver(id), [id]);

  // Whether the order is paid at once has to be known before it can be sent; a rule that can't be had is none, and an
  // address that can't be had is chosen.
  if (data && plan.phase === 'ready' && rule.phase !== 'loading' && receiver.phase !== 'loading') {
    return (
      <Generator
        {...params}
        quotation={data}
        receiver={receiver.data ?? {}}
        plan={plan.data ?? []}
        processEnum={rule.data?.processEnum}
      />
    );
  }
  const awaited = [plan, rule].find(({phase}) => phase !== 'ready') ?? receiver;
  return (
    <FormFrame title={formatMessage({id: 'workbench.shengchengdingdan'})} isBusy={false}>
      <Loaded<unknown> of={data ? awaited : quotation}>{() => null}</Loaded>
    </FormFrame>
  );
}

type GeneratorProps = DocumentParams & {
  quotation: QuotationForOrder;
  receiver: Receiver;
  plan: Instalment[];
  processEnum?: Digits;
};

function Generator({quotation, receiver, plan, processEnum, refresh}: GeneratorProps) {
  const {deliveryTime, pageRequire, restsRequire} = quotation;
  const isPaidAtOnce = Number(processEnum) === PAID_AT_ONCE;

  const [draft] = useState<OrderDraft>({
    orderThe: quotation.details ?? '',
    receiver,
    invoice: null,
    other: {deliveryTime, pageRequire, restsRequire},
    lines: (quotation.products ?? []).map(line => ({...line, price: line.price ?? 0})),
    plan,
  });
  const {generate, pay} = useGenerate({quotation, isPaidAtOnce, refresh});
  return (
    <>
      <OrderForm
        title={formatMessage({id: 'workbench.shengchengdingdan'})}
        draft={draft}
        facts={[
          ['workbench.hd_dybjd', quotation.quotationNo],
          ['workbench.dd_gyhy', quotation.supplyMembersName],
        ]}
        supplier={quotation}
        hidesPlan={isPaidAtOnce}
        processEnum={processEnum}
        isBusy={false}
        submitText={pay && formatMessage({id: 'workbench.zhifudingdan'})}
        onSubmit={pay ?? generate}
      />
      <LoadingOverlay />
    </>
  );
}
