import {PublicApi} from '@/api';
import type {InquiryProduct, QuotationRecord} from '@/api/types/inquiry';
import {BottomBar} from '@/components/BottomBar';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {quotedLines} from '@/services/order/quotedLines';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {Enclosures, Sections} from '../../document';
import {StepButtons} from '../../quotes/StepButtons';
import {InquiryFrame} from '../InquiryFrame';
import type {InquiryParams} from '../routes';
import {QuotedProducts} from './QuotedProducts';
import {BASIC, STEPS, TERMS} from './settings';

/** A quotation, to read, to take to its next step, or to order from. */
export default function InquiryQuotation({route}: PageProps<InquiryParams, 'InquiryQuotationDetail'>) {
  const {id, PAGE, refresh} = route.params;
  const navigation = usePageNavigation();
  const quotation = useLoaded(
    () => PublicApi.getTransactionMobileNotarizeEnquiryProductQuotationDetails({id}),
    [id],
    {refreshOnReturn: true},
  );
  const refuse = () =>
    PAGE !== 'PREVIEW' &&
    PAGE !== 'GROWTH' &&
    navigation.navigate('AuditInquiryQuotatioLayout', {id, PAGE, refresh});

  return (
    <InquiryFrame of={quotation}>
      {loaded => ({
        number: loaded.quotationNo,
        openStatus: () => navigation.navigate('StatusInquiryQuotatioLayout', {dataSoucre: loaded}),
        cards: (
          <>
            <Sections of={loaded} sections={[BASIC]} />
            <QuotedProducts products={loaded.products} />
            <Sections of={loaded} sections={TERMS} />
            <Enclosures title={formatMessage({id: 'workbench.fujian'})} enclosures={loaded.enclosureUrls} />
          </>
        ),
        foot:
          PAGE === 'GROWTH' ? (
            <OrderButton quotation={loaded} />
          ) : (
            PAGE !== 'PREVIEW' && (
              <StepButtons
                step={STEPS[PAGE]}
                document={loaded}
                id={id}
                refresh={refresh}
                recheck={quotation.reload}
                refuse={refuse}
              />
            )
          ),
      })}
    </InquiryFrame>
  );
}

/** Hands what was quoted to checkout. It takes goods and address of the request for that, and waits for them. */
function OrderButton({quotation}: {quotation: QuotationRecord}) {
  const navigation = usePageNavigation();
  const {purchaseOrderStore, userStore} = useStores();
  const {inquiryListId} = quotation;
  const goods = useLoaded<InquiryProduct[]>(
    () => (inquiryListId ? PublicApi.getTransactionMobileEnquiryProductAll({id: inquiryListId}) : undefined),
    [inquiryListId],
  );
  const request = useLoaded(
    () =>
      inquiryListId
        ? PublicApi.getTransactionMobileInquiryListDetails({id: inquiryListId}, {showError: false})
        : undefined,
    [inquiryListId],
  );

  function order() {
    const agreed = {...quotation, agreedAddressId: request.data?.fullAddressId};
    purchaseOrderStore.setShopMessageStore(quotedLines(agreed, goods.data ?? [], userStore.shopAndSite));
    navigation.navigate('ConfirmOrder');
  }

  return (
    <BottomBar
      buttons={[
        {
          label: formatMessage({id: 'workbench.inquiryQuotation.inquiryQuotationList.renderItem.button.0'}),
          loading: goods.phase === 'loading' || request.phase === 'loading',
          disabled: goods.phase === 'ready' && !goods.data?.length,
          onPress: goods.phase === 'failed' ? goods.reload : order,
        },
      ]}
    />
  );
}
