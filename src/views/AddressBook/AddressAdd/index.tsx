import {useRoute} from '@react-navigation/native';
import type {AddressForm as AddressBody, AddressRecord} from '@/api/types/address';
import {ADDRESS_AREAS} from '@/components/AreaPicker';
import {type AreaLevel, areaFields, areaLevels} from '@/services/deliveryTo';
import {hasDefaultMark} from '@/services/hasDefaultMark';
import {type PageProps, usePageNavigation, useReplacePage} from '@/services/navigation';
import {PATTERN_MAPS} from '@/services/patterns';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useUnsentForm} from '@/services/useUnsentForm';
import {useStores} from '@/stores';
import {BOOKS} from '../books';
import {EntryForm, EntryFormPage} from '../EntryFormPage';
import {heldAddress} from '../heldAddress';
import type {AddressBookParams, AddressKind} from '../routes';

type Params = PageProps<AddressBookParams, 'AddressAdd'>['route']['params'];

/** A new address for one of the member's books, or the change of one. */
export default function AddressAdd({route: {params}}: PageProps<AddressBookParams, 'AddressAdd'>) {
  const kind = params.active === '1' ? '1' : '0';
  return (
    <EntryFormPage noun="formInfo.address.title" id={params.id} get={BOOKS[kind].get}>
      {stored => <AddressForm kind={kind} stored={stored} params={params} />}
    </EntryFormPage>
  );
}

const entryOf = (stored: Partial<AddressRecord>, kind: AddressKind) => ({
  name: stored[BOOKS[kind].nameField] ?? '',
  phone: stored.phone ?? '',
  area: areaLevels(stored) as AreaLevel[],
  address: stored.address ?? '',
  isDefault: hasDefaultMark(stored),
  postalCode: stored.postalCode ?? '',
  tel: stored.tel ?? '',
});

type FormProps = {kind: AddressKind; stored: AddressRecord | undefined; params: Params};

function AddressForm({kind, stored = {} as AddressRecord, params}: FormProps) {
  const {id, refresh} = params;
  const book = BOOKS[kind];
  const {confirmOrderStore} = useStores();
  const leave = useWayToList(kind, params);
  const form = useUnsentForm(entryOf(stored, kind));

  const [save] = useSave(
    ({name, area, isDefault, ...texts}: ReturnType<typeof entryOf>) => {
      const address: AddressBody = {
        id: id ? Number(id) : '',
        ...areaFields(area),
        areaCode: '+86',
        isDefault: isDefault ? 1 : 0,
        [book.nameField]: name,
        ...texts,
      };
      return (id ? book.update(address) : book.add(address)).then(reply => ({...reply, data: address}));
    },
    {
      success: formatMessage({id: id ? 'formInfo.code.success' : 'formInfo.code.add'}),
      tell(address) {
        const isHeld = kind === '0' && id && Number(confirmOrderStore.addressInfo?.id) === Number(id);
        if (isHeld) confirmOrderStore.setAddressInfo(heldAddress(address as AddressRecord));
        refresh?.();
      },
      next: leave,
    },
  );

  return (
    <EntryForm
      form={form}
      save={save}
      cards={[
        {
          rows: [
            {
              name: 'name',
              label: formatMessage({id: book.nameLabel}),
              placeholder: formatMessage({id: 'formInfo.name.pel'}),
              maxLength: 20,
            },
            {
              kind: 'phone',
              name: 'phone',
              label: formatMessage({id: 'formInfo.phone.title'}),
              placeholder: formatMessage({id: 'formInfo.phone.ple'}),
              suffix: '+86',
              rules: {required: formatMessage({id: 'formInfo.phone.ple'})},
            },
            {
              kind: 'area',
              name: 'area',
              levels: ADDRESS_AREAS,
              label: formatMessage({id: book.area}),
              placeholder: formatMessage({id: book.areaPrompt}),
              rules: {required: formatMessage({id: book.areaPrompt})},
            },
            {
              name: 'address',
              label: formatMessage({id: 'formInfo.address.address'}),
              placeholder: formatMessage({id: 'formInfo.address.addressAll'}),
              multiline: true,
            },
            {kind: 'switch', name: 'isDefault', label: formatMessage({id: 'formInfo.btn.default'})},
          ],
        },
        {
          title: formatMessage({id: 'formInfo.info.other'}),
          rows: [
            {
              name: 'postalCode',
              label: formatMessage({id: 'formInfo.email.title'}),
              placeholder: formatMessage({id: 'formInfo.postalCode.ple'}),
              maxLength: 12,
            },
            {
              name: 'tel',
              label: formatMessage({id: 'formInfo.phone.tel'}),
              placeholder: formatMessage({id: 'formInfo.phone.pleTel'}),
              rules: {
                pattern: {value: PATTERN_MAPS.tel, message: formatMessage({id: 'formInfo.phone.format'})},
              },
            },
          ],
        },
      ]}
    />
  );
}

/** Back to the list, which knows who has opened it. Checkout may have opened the form without one. */
function useWayToList(active: AddressKind, params: Params) {
  const replace = useReplacePage();
  const {key} = useRoute();
  const {routes} = usePageNavigation().getState();
  const below = routes[routes.findIndex(route => route.key === key) - 1];
  if (below?.name === 'AddressList') return 'back';
  const {handleSelectAddress} = params;
  return () =>
    replace('AddressList', 'handleSelectAddress' in params ? {active, handleSelectAddress} : {active});
}
