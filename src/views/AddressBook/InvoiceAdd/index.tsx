import {useEffect} from 'react';
import {PublicApi} from '@/api';
import type {InvoiceTitle} from '@/api/types/invoice';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {PATTERN_MAPS} from '@/services/patterns';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useUnsentForm} from '@/services/useUnsentForm';
import {useStores} from '@/stores';
import {EntryForm, EntryFormPage} from '../EntryFormPage';
import {type InvoiceEntry, invoiceBody, invoiceEntry} from '../invoiceEntry';
import {INVOICE_KINDS} from '../invoiceKinds';
import type {AddressBookParams} from '../routes';

type Params = PageProps<AddressBookParams, 'InvoiceAdd'>['route']['params'];

/** A new invoice title, or the change of one. */
export default function InvoiceAdd({route: {params}}: PageProps<AddressBookParams, 'InvoiceAdd'>) {
  return (
    <EntryFormPage
      noun="order.bill._"
      id={params.id}
      get={PublicApi.getSettleAccountsMobileInvoiceMessageDetails}
    >
      {stored => <InvoiceForm stored={stored} {...params} />}
    </EntryFormPage>
  );
}

function InvoiceForm({stored, id, refresh}: Params & {stored: InvoiceTitle | undefined}) {
  const navigation = usePageNavigation();
  const {userStore, confirmOrderStore} = useStores();
  const form = useUnsentForm(
    stored ? invoiceEntry(stored) : {...invoiceEntry(), invoiceTitle: userStore.userInfo?.company ?? ''},
  );
  // Only at the beginning: whoever is logged out later is told so when he saves, and keeps what he has typed.
  useEffect(() => {
    if (!userStore.userInfo) navigation.navigate('Login');
  }, [userStore, navigation]);

  const [save] = useSave(
    async (entry: InvoiceEntry) => {
      const title = invoiceBody(entry);
      const reply = id
        ? await PublicApi.postSettleAccountsMobileInvoiceMessageUpdate({...title, id: Number(id)})
        : await PublicApi.postSettleAccountsMobileInvoiceMessageAdd(title);
      return {...reply, data: title};
    },
    {
      success: formatMessage({id: id ? 'order.success.edit' : 'order.success.add'}),
      tell(title) {
        const isHeld = id && confirmOrderStore.invoiceInfo?.id === Number(id);
        if (isHeld) confirmOrderStore.setInvoiceInfo({...title, id: Number(id)});
        refresh?.();
      },
      next: 'back',
    },
  );

  const isEnterprise = form.watch('type') === 1;
  const text = (
    name: 'taxNo' | 'bankOfDeposit' | 'account' | 'address' | 'tel' | 'invoiceTitle',
    label: string,
    placeholder: string,
    maxLength?: number,
  ) => ({name, label, placeholder, maxLength});

  return (
    <EntryForm
      form={form}
      save={save}
      cards={[
        {
          rows: [
            {
              kind: 'choice',
              name: 'type',
              label: formatMessage({id: 'order.bill.type'}),
              options: [
                {value: 1, label: formatMessage({id: 'order.title.enterprise'})},
                {value: 2, label: formatMessage({id: 'order.title.Business'})},
              ],
            },
            isEnterprise && {
              kind: 'choice',
              name: 'kind',
              label: formatMessage({id: 'order.bill.kind'}),
              options: ([1, 2] as const).map(value => ({
                value,
                label: formatMessage({id: INVOICE_KINDS[value]}),
              })),
            },
            {
              ...text(
                'invoiceTitle',
                formatMessage({id: 'order.bill.invoice'}),
                formatMessage({id: 'order.bill.ple_write'}),
                40,
              ),
              rules: {required: formatMessage({id: 'order.bill.ple_write_'})},
            },
            isEnterprise && {
              ...text(
                'taxNo',
                formatMessage({id: 'order.bill.logisticsView'}),
                formatMessage({id: 'order.bill.logisticsView_ple'}),
                20,
              ),
              rules: {required: formatMessage({id: 'order.bill.logisticsView_ple_'})},
            },
            {kind: 'switch', name: 'isDefault', label: formatMessage({id: 'order.btn.setDefault'})},
          ],
        },
        isEnterprise && {
          title: formatMessage({id: 'order.other.info_no_necessarily'}),
          rows: [
            text(
              'bankOfDeposit',
              formatMessage({id: 'order.bill.bank'}),
              formatMessage({id: 'order.bill.bank_ple'}),
              40,
            ),
            {
              ...text(
                'account',
                formatMessage({id: 'order.bill.account'}),
                formatMessage({id: 'order.bill.account_bank_num'}),
                20,
              ),
              kind: 'number',
            },
            text(
              'address',
              formatMessage({id: 'order.bill.address'}),
              formatMessage({id: 'order.bill.address_ple'}),
              80,
            ),
            {
              ...text(
                'tel',
                formatMessage({id: 'order.bill.tel_num'}),
                formatMessage({id: 'order.bill.tel_num_ple'}),
              ),
              rules: {
                pattern: {value: PATTERN_MAPS.tel, message: formatMessage({id: 'order.other.ple_num_'})},
              },
            },
          ],
        },
      ]}
    />
  );
}
