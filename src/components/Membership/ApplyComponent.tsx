import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {ShopProfile} from '@/api/types/mall';
import type {ApplyCondition} from '@/api/types/member';
import {AppButton} from '@/components/AppButton';
import {FrameText} from '@/components/FrameText';
import {Icons} from '@/components/kit';
import {PreviewImage} from '@/components/PreviewImage';
import {ShopCreditInfo, ShopStars} from '@/components/ShopItem';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useCollectShop} from '@/services/useCollectShop';
import {useLoaded} from '@/services/useLoaded';
import {useSubmit} from '@/services/useSubmit';
import {Equity} from './Equity';
import {MembershipBanner} from './MembershipBanner';
import {useApplyForMembership} from './useApplyForMembership';
import {useShopOfOwner} from './useShopOfOwner';

/** The agreement of a shop's members, among the platform's notices. */
const MEMBER_AGREEMENT = 4;

type Props = {
  /** At least the owner; the shop's profile is opened with all that is given. */
  shopInfo: ShopProfile;
  applyState?: ApplyCondition | null;
  /** For a mall: its logo in place of what only a shop has. */
  noShop?: boolean;
};

/** Invites to become a member of a shop: who it is, what membership brings, and the button to apply. */
export const ApplyComponent = observer(function ApplyComponent({
  shopInfo,
  applyState,
  noShop = false,
}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {memberId, roleId} = shopInfo;
  const {data: shop} = useShopOfOwner(shopInfo);
  const rights = useLoaded(
    () => PublicApi.getMemberMobileInfoApplyRights({upperMemberId: memberId, upperRoleId: roleId}),
    [memberId, roleId],
  );
  const apply = useApplyForMembership(shopInfo, applyState, 'panel');
  const [openAgreement] = useSubmit(async () => {
    const {code, data} = await PublicApi.getManageContentNoticeFindAllByColumnType({
      columnType: MEMBER_AGREEMENT,
    });
    const [notice] = (code === CODE_SUCCESS && data) || [];
    if (notice) navigation.navigate('WebViewInfo', {url: '', contents: notice});
  });

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <View style={[styles.card, styles.shop]}>
        {noShop && <PreviewImage source={shop?.logo} width={40} height={40} borderRadius={20} />}
        <View style={styles.who}>
          <Tappable
            accessibilityRole="link"
            onPress={() => navigation.navigate('ShopAbout', {shopInfo, type: 'shop'})}
            style={styles.line}
          >
            <Text accessibilityRole="header" numberOfLines={2} style={styles.name}>
              {shop?.name || shop?.memberName}
            </Text>
            {!noShop && <Icons name="right" size={14} color={science.fonts.black3} />}
          </Tappable>
          {!noShop && (
            <>
              <ShopCreditInfo creditPoint={shop?.creditPoint ?? 0} registerYears={shop?.registerYears ?? 0} />
              <ShopStars average={shop?.avgTradeCommentStar} />
            </>
          )}
        </View>
        {!noShop && shop && <CollectButton shop={shop} />}
      </View>
      <View style={styles.card}>
        <MembershipBanner />
        {applyState?.show && (
          <View style={styles.apply}>
            <AppButton block round type="primary" disabled={applyState.disabled} onPress={apply}>
              {applyState.value}
            </AppButton>
            <Text style={styles.tip}>
              {formatMessage({id: 'shopView.about.applyComponent.agreementTip'})}
              <Text accessibilityRole="link" onPress={openAgreement} style={styles.agreement}>
                {formatMessage({id: 'shopView.about.applyComponent.agreementText'})}
              </Text>
            </Text>
          </View>
        )}
      </View>
      <Equity
        isRow
        cardTitle=""
        centerTitle={formatMessage({id: 'shopView.about.applyComponent.centerTitle'})}
        powerInfoEquity={rights.data ?? []}
      />
    </ScrollView>
  );
});

const CollectButton = observer(function CollectButton({shop}: {shop: ShopProfile}) {
  const styles = useStyles(createStyles);
  const {isCollected, toggle, isBusy} = useCollectShop(shop);
  const color = isCollected ? science.colors.primary : science.fonts.black1;
  return (
    <Tappable
      aria-selected={isCollected}
      aria-busy={isBusy}
      hitSlop={6}
      onPress={toggle}
      style={styles.collect}
    >
      <Icons name={isCollected ? 'star' : 'staro'} size={16} color={color} />
      <FrameText style={[styles.collectText, {color}]}>
        {formatMessage({
          id: isCollected ? 'shopView.about.collectStatus.1' : 'shopView.about.collectStatus.2',
        })}
      </FrameText>
    </Tappable>
  );
});

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    card: {padding: paddings['padding-s'], borderRadius: 8, backgroundColor: colors.background},
    shop: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-s']},
    who: {flex: 1, gap: 6},
    line: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs'], minHeight: 28},
    name: {flexShrink: 1, fontSize: 16, fontWeight: '600', color: fonts.black1},
    collect: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xxs'],
      minHeight: 32,
      paddingHorizontal: paddings['padding-xs'],
      borderRadius: 4,
      backgroundColor: colors.border,
    },
    collectText: {fontSize: 12},
    apply: {gap: margins['margin-xs'], marginTop: margins['margin-m']},
    tip: {fontSize: 12, lineHeight: 18, textAlign: 'center', color: fonts.black3},
    agreement: {color: fonts.black1},
  });
