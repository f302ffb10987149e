import {useState} from 'react';
import type {AddressRecord} from '@/api/types/address';
import {askAndSend} from '@/components/Dialog/askAndSend';
import {TabBar} from '@/components/kit';
import {science} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {usePagedList} from '@/services/usePagedList';
import {useStores} from '@/stores';
import {BOOKS} from '../books';
import {EntryListPage} from '../EntryListPage';
import {heldAddress, withFullAddress} from '../heldAddress';
import type {AddressBookParams, AddressKind} from '../routes';
import {AddressTexts} from './AddressTexts';

const KINDS: AddressKind[] = ['0', '1'];

/** The member's address books. Pages that need an address let one be chosen here. */
export default function AddressList({route: {params}}: PageProps<AddressBookParams, 'AddressList'>) {
  const navigation = usePageNavigation();
  const {confirmOrderStore} = useStores();
  const {active = '0', addressList, handleSelectAddress} = params;
  const [kind, setKind] = useState(active);
  const book = BOOKS[kind];
  const list = usePagedList<AddressRecord>(() => book.list(), [kind]);

  const edit = ({id}: AddressRecord) =>
    navigation.navigate('AddressAdd', {id, active: kind, refresh: list.refresh});

  function choose(address: AddressRecord) {
    if (addressList) addressList(withFullAddress(address));
    else if ('handleSelectAddress' in params) {
      handleSelectAddress?.(address);
      confirmOrderStore.setAddressInfo(heldAddress(address));
    } else return edit(address);
    navigation.goBack();
  }

  const remove = ({id}: AddressRecord) =>
    askAndSend(formatMessage({id: 'formInfo.address.del'}), () => book.remove({id}), {
      success: formatMessage({id: 'formInfo.code.delSuccess'}),
      tell() {
        // Orders go to receivers; a shipper may have the same id.
        if (kind === '0' && Number(confirmOrderStore.addressInfo?.id) === Number(id)) {
          confirmOrderStore.setAddressInfo(null);
        }
        list.refresh();
      },
    });

  return (
    <EntryListPage
      title={formatMessage({id: 'formInfo.address.manage'})}
      tabs={
        <TabBar
          titles={KINDS.map(other => formatMessage({id: BOOKS[other].area}))}
          chosen={KINDS.indexOf(kind)}
          onChoose={position => setKind(KINDS[position])}
          tabBarProps={{activeColor: science.colors.primary}}
          indicatorStyle={{backgroundColor: science.colors.primary}}
        />
      }
      list={list}
      entry={address => <AddressTexts address={address} />}
      onChoose={kind === active ? choose : undefined}
      onEdit={edit}
      onDelete={remove}
      addText={formatMessage({id: book.addText})}
      onAdd={() => navigation.navigate('AddressAdd', {active: kind, refresh: list.refresh})}
      none={formatMessage({id: book.none})}
    />
  );
}
