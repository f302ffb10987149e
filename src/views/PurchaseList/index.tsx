import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {AboveKeyboard} from '@/components/AboveKeyboard';
import {HeaderButton} from '@/components/Header/HeaderButton';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {Page} from '@/components/Page';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {useStores} from '@/stores';
import {SHOP_PROPERTY_BUSINESS} from '@/stores/shopTypes';
import {ListProvider, useList} from './ListContext';
import {ListRows} from './ListRows';
import type {PurchaseListParams} from './routes';
import {SettlementBar} from './SettlementBar';
import {ShopCouponSheet} from './ShopCouponSheet';
import {usePurchaseList} from './usePurchaseList';

/** The purchase list, as a page of its own and as one of the main tabs. */
export default observer(function Purchase({route}: PageProps<PurchaseListParams, 'Purchase'>) {
  const styles = useStyles(createStyles);
  const {userStore} = useStores();
  const {list, coupons, isLoggedIn} = usePurchaseList(route.params);
  const [couponShop, setCouponShop] = useState('');
  const [showsCoupons, setShowsCoupons] = useState(false);
  const isBusiness = userStore.shopAndSite?.property === SHOP_PROPERTY_BUSINESS;

  function showCoupons(shopKey: string) {
    setCouponShop(shopKey);
    setShowsCoupons(true);
  }

  return (
    <ListProvider value={list}>
      <Page
        hasLeft={route.name === 'Purchase'}
        title={formatMessage({id: isBusiness ? 'payOrder.title' : 'payOrder.titleTwo'})}
        extraText={isLoggedIn && <HeaderButtons />}
      >
        <AboveKeyboard style={styles.rows}>
          <ListRows isLoggedIn={isLoggedIn} coupons={coupons} onShowCoupons={showCoupons} />
        </AboveKeyboard>
        {isLoggedIn && <Bar />}
        <ShopCouponSheet
          coupons={coupons}
          shopKey={couponShop}
          visible={showsCoupons}
          onClose={() => setShowsCoupons(false)}
        />
        <LoadingOverlay />
      </Page>
    </ListProvider>
  );
});

const Bar = observer(function Bar() {
  return useList().isEmpty ? null : <SettlementBar />;
});

/** Opens all ladders of prices, and switches to tidying up. They come with the first tick. */
const HeaderButtons = observer(function HeaderButtons() {
  const styles = useStyles(createStyles);
  const list = useList();
  const {purchaseOrderStore} = useStores();
  const {isExpandedAll, setIsExpandedAll} = purchaseOrderStore;
  if (!list.isEditing && !list.totals.allNumber) return null;
  const button = (id: TextId, onPress: () => void) => (
    <HeaderButton quiet label={formatMessage({id})} onPress={onPress} />
  );
  return (
    <View style={styles.buttons}>
      {button(isExpandedAll ? 'payOrder.fold' : 'payOrder.open', () => setIsExpandedAll(!isExpandedAll))}
      {button(list.isEditing ? 'payOrder.complete' : 'payOrder.edit', () => list.edit(!list.isEditing))}
    </View>
  );
});

const createStyles = ({margins}: Theme) =>
  StyleSheet.create({
    rows: {flex: 1},
    buttons: {flexDirection: 'row', gap: margins['margin-s']},
  });
