import {observer} from 'mobx-react-lite';
import {usePageNavigation} from '@/services/navigation';
import {useStores} from '@/stores';
import {type Entry, EntryCard} from './EntryCard';
import {useEAccount} from './useEAccount';
import {useHasBalance} from './useHasBalance';

/** What the member does business with. All of it belongs to him, so guests log in first. */
export const ServiceCard = observer(function ServiceCard() {
  const navigation = usePageNavigation();
  const {userInfo, shopAndSite, currentSelfMallInfo} = useStores().userStore;
  const hasBalance = useHasBalance();
  const openEAccount = useEAccount();
  const upper = shopAndSite?.self === 1 ? currentSelfMallInfo : undefined;

  const entries: (Entry | false)[] = [
    {
      text: 'mine.word.memberCenter',
      icon: 'member',
      open: () =>
        navigation.navigate('MemberInfoDetail', {
          upperMemberId: upper?.memberId ?? '',
          upperRoleId: upper?.memberRoleId ?? '',
        }),
    },
    hasBalance && {
      text: 'mine.word.balanceAccount',
      icon: 'balance',
      open: () => navigation.navigate('AccountDetail'),
    },
    {
      text: 'mine.word.ElectronicSignature',
      icon: 'signature',
      open: () => navigation.navigate('Promotion'),
    },
    {
      text: 'mine.word.inquiryOrder',
      icon: 'inquiry',
      open: () => navigation.navigate('InquiryListLayout'),
    },
    {
      text: 'mine.word.offerOrder',
      icon: 'offer',
      open: () => navigation.navigate('InquiryQuotationList'),
    },
    {text: 'mine.word.eAccount', icon: 'eAccount', open: openEAccount},
    {text: 'workbenchHome.workbench', icon: 'workbench', open: () => navigation.navigate('ListBox')},
  ];
  return (
    <EntryCard
      title="mine.word.functionalService"
      entries={entries
        .filter(entry => !!entry)
        .map(entry => (userInfo ? entry : {...entry, open: () => navigation.navigate('Login')}))}
    />
  );
});
