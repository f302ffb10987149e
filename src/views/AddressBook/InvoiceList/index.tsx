import {StyleSheet, Text} from 'react-native';
import {PublicApi} from '@/api';
import type {InvoiceTitle} from '@/api/types/invoice';
import {askAndSend} from '@/components/Dialog/askAndSend';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {usePagedList} from '@/services/usePagedList';
import {useStores} from '@/stores';
import {EntryListPage} from '../EntryListPage';
import type {AddressBookParams} from '../routes';
import {InvoiceTexts} from './InvoiceTexts';

/** The member's invoice titles. Checkout and purchase orders let one be chosen here. */
export default function InvoiceList({route: {params}}: PageProps<AddressBookParams, 'InvoiceList'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {confirmOrderStore} = useStores();
  const {setInvoice, getInvoice} = params;
  const hasParams = Object.keys(params).length > 0;
  const list = usePagedList<InvoiceTitle>(() => PublicApi.getSettleAccountsMobileInvoiceMessageList(), []);

  function choose(title: InvoiceTitle) {
    confirmOrderStore.setInvoiceInfo(title);
    if (setInvoice) getInvoice?.(title);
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
          <Tappable hitSlop={12} onPress={chooseNone}>
            <Text style={styles.link}>{formatMessage({id: 'order.bill.this_no'})}</Text>
          </Tappable>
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

const createStyles = ({fonts}: Theme) =>
  StyleSheet.create({link: {fontSize: 13, lineHeight: 20, color: fonts.black2}});
