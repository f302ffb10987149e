import {PublicApi} from '@/api';
import type {InvoiceTitle} from '@/api/types/invoice';
import {askAndSend} from '@/components/Dialog/askAndSend';
import {HeaderButton} from '@/components/Header/HeaderButton';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {usePagedList} from '@/services/usePagedList';
import {useStores} from '@/stores';
import {EntryListPage} from '../EntryListPage';
import type {AddressBookParams} from '../routes';
import {InvoiceTexts} from './InvoiceTexts';

/** The member's invoice titles. Checkout and purchase orders let one be chosen here. */
export default function InvoiceList({route: {params}}: PageProps<AddressBookParams, 'InvoiceList'>) {
  const navigation = usePageNavigation();
  const {confirmOrderStore} = useStores();
  const {setInvoice, getInvoice} = params;
  const hasParams = Object.keys(params).length > 0;
  const list = usePagedList<InvoiceTitle>(() => PublicApi.getSettleAccountsMobileInvoiceMessageList(), []);

  /** The title goes to the opener's order alone, or else into the next checkout. */
  function choose(title: InvoiceTitle) {
    if (typeof setInvoice === 'function') setInvoice(title);
    if (setInvoice) getInvoice?.(title);
    else confirmOrderStore.setInvoiceInfo(title);
    if (setInvoice || !hasParams) navigation.goBack();
  }

  function chooseNone() {
    if (typeof setInvoice === 'function') setInvoice(null);
    navigation.goBack();
  }

  /** No order keeps a title that is gone. */
  function forget(id: number) {
    if (confirmOrderStore.invoiceInfo?.id === id) confirmOrderStore.setInvoiceInfo(null);
    if (typeof setInvoice === 'function' && getInvoice?.()?.id === id) setInvoice(null);
  }

  const remove = ({id}: InvoiceTitle) =>
    askAndSend(
      formatMessage({id: 'order.bill.del?'}),
      () => PublicApi.postSettleAccountsMobileInvoiceMessageDelete({id}),
      {
        success: formatMessage({id: 'order.success.del'}),
        tell() {
          forget(id);
          list.refresh();
        },
      },
    );

  return (
    <EntryListPage
      title={formatMessage({id: 'order.bill.manage'})}
      headerLink={
        hasParams && (
          <HeaderButton quiet label={formatMessage({id: 'order.bill.this_no'})} onPress={chooseNone} />
        )
      }
      list={list}
      entry={title => <InvoiceTexts title={title} />}
      onChoose={choose}
      onEdit={({id}) => navigation.navigate('InvoiceAdd', {id, refresh: list.refresh})}
      onDelete={remove}
      addText={formatMessage({id: 'order.bill.add'})}
      onAdd={() => navigation.navigate('InvoiceAdd', {refresh: list.refresh})}
      none={formatMessage({id: 'order.bill.none'})}
    />
  );
}
