import {observer} from 'mobx-react-lite';
import {useMemo} from 'react';
import {StyleSheet} from 'react-native';
import {PublicApi} from '@/api';
import type {MemberCoupon} from '@/api/types/marketing';
import {CouponCard} from '@/components/Coupon';
import {ListTabs} from '@/components/ListTabs';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {science, type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {usePagedList} from '@/services/usePagedList';
import {useStores} from '@/stores';
import type {MineParams} from '../routes';
import {couponTicket, type Ticket, UNUSED} from './couponTicket';

const OF_PLATFORM = 1;
const OF_SHOP = 2;

type Owner = NonNullable<MineParams['Coupon']>['param'];

/** The member's coupons of one status. One shop's owner has only coupons of his own to show. */
function useCoupons(status: number, owner: Owner) {
  const {accountKey, shopAndSite} = useStores().userStore;
  const list = usePagedList<MemberCoupon>(
    current =>
      PublicApi.getMarketingMobileCouponDetailPage({
        current,
        pageSize: 10,
        status,
        shopId: shopAndSite?.shopId,
        ...owner,
      }),
    [accountKey, shopAndSite?.shopId, owner?.memberId, owner?.roleId],
  );
  const isOfShop = owner?.isShop === true;
  const rows = useMemo(
    () =>
      list.rows
        .filter(({belongType}) => !isOfShop || Number(belongType) === OF_SHOP)
        .map(coupon => couponTicket(coupon, status)),
    [list.rows, status, isOfShop],
  );
  return {...list, rows};
}

/** The member's coupons: those that he can use, those that he has used, and those that have expired. */
export default observer(function Coupon({route}: PageProps<MineParams, 'Coupon'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {mode = '1', param} = route.params;
  const unused = useCoupons(UNUSED, param);
  const used = useCoupons(2, param);
  const expired = useCoupons(3, param);

  function use({couponId, belongType}: Ticket) {
    if (Number(belongType) === OF_PLATFORM) navigation.navigate('StocksSourcingIndex');
    else navigation.navigate('ConponSimilarList', {couponId, belongType});
  }
  const tab = (title: TextId, list: ReturnType<typeof useCoupons>) => ({
    key: title,
    title: formatMessage({id: title}),
    count: list.totalCount,
    list: (
      <PagedList
        list={list}
        row={coupon => <CouponCard data={coupon} toUse={use} />}
        separator={science.margins['margin-xs']}
        contentStyle={styles.list}
        endText=""
      />
    ),
  });

  return (
    <Page title={formatMessage({id: 'mine.word.coupon'})}>
      <ListTabs
        first={Number(mode) - 1}
        tabs={[
          tab('mine.word.message9', unused),
          tab('mine.word.message10', used),
          tab('mine.word.message11', expired),
        ]}
      />
    </Page>
  );
});

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    list: {padding: paddings['padding-xs']},
  });
