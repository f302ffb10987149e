import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {PublicApi} from '@/api';
import type {MembershipCard} from '@/api/types/member';
import {ConfirmContext, ContextConfirmModal} from '@/components/ConfirmContext';
import {Nothing} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useOnReturn} from '@/services/useOnReturn';
import {useStores} from '@/stores';
import {SHOP_PROPERTY_BUSINESS, SHOP_PROPERTY_CUSTOMER} from '@/stores/shopTypes';
import {CardBagItem} from './CardBagItem';

/** The member's cards: one of each organisation that he is a member of. */
export default observer(function CardBag() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {userInfo, accountKey, shopAndSite} = useStores().userStore;
  const isLoggedIn = Boolean(userInfo);
  // Self-operated malls know no cards.
  const hasCards = [SHOP_PROPERTY_BUSINESS, SHOP_PROPERTY_CUSTOMER].includes(Number(shopAndSite?.property));

  const [isAsking, setIsAsking] = useState(!isLoggedIn);
  useOnReturn(() => setIsAsking(!isLoggedIn));
  function logIn() {
    setIsAsking(false);
    navigation.navigate('Login');
  }
  function leave() {
    setIsAsking(false);
    navigation.goBack();
  }

  return (
    <Page title={formatMessage({id: 'myCardBag.word.cardPackage'})}>
      {isLoggedIn && hasCards ? (
        <PagedList
          ask={current => PublicApi.getMemberMobileInfoMinePage({current, pageSize: 10})}
          question={[accountKey]}
          keyOf={({upperMemberId, upperRoleId}) => `${upperMemberId} ${upperRoleId}`}
          row={cardRow}
          separator={science.margins['margin-xs']}
          contentStyle={styles.list}
          endText=""
        />
      ) : (
        <Nothing fills />
      )}
      <ConfirmContext value={{toggle: isAsking, setConfirm: logIn}}>
        <ContextConfirmModal
          title={formatMessage({id: 'myCardBag.word.title'})}
          leftText={formatMessage({id: 'myCardBag.word.back'})}
          rightText={formatMessage({id: 'myCardBag.word.login'})}
          onCancel={leave}
        />
      </ConfirmContext>
    </Page>
  );
});

const cardRow = (card: MembershipCard) => <CardBagItem card={card} />;

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    list: {padding: paddings['padding-xs']},
  });
