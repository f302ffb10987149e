import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CountDown} from '@/components/CountDown';
import {FrameText} from '@/components/FrameText';
import {GroupInvitePopup, invitationOf} from '@/components/GroupInvitation';
import {Toast} from '@/components/kit';
import {PriceText} from '@/components/Price';
import {TagLabel} from '@/components/TagLabel';
import {type Theme, useStyles} from '@/components/theme';
import {gatewayNow} from '@/services/gatewayClock';
import {numFormat, priceFormat} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {ACTIVITY_GROUPPURCHASE_NUMBER} from '@/services/order/activityKinds';
import {formatMessage, type TextId} from '@/services/text';
import {useSubmit} from '@/services/useSubmit';
import {useStores} from '@/stores';
import {groupSizeOf, tagOf} from './campaign';
import {quantityRefusal} from './checkQuantity';
import {BasicInfoCard} from './frame/BasicInfoCard';
import type {MainButton} from './frame/MainButtons';
import type {GroupTeam} from './groups/GroupTeamItem';
import {GroupTeamSection} from './groups/GroupTeamSection';
import {groupActivities, sharedGoods} from './groups/handOver';
import {useGroupLink} from './groups/useGroupLink';
import {orderLinesOf} from './orderLine';
import {ProductFrame} from './ProductFrame';
import {HistoricalBar} from './priceHistory/HistoricalBar';
import {SkuPanel} from './SkuPanel';
import type {SkuRecord} from './skus';
import type {Product} from './useProductDetail';
import {useSkuPanel} from './useSkuPanel';

/** What the buyer has in mind: a team of his own, somebody else's, the goods for himself, or only another SKU. */
type Purpose = 'team' | 'joinTeam' | 'self' | 'confirmSku';

const CONFIRM: Record<Purpose, TextId> = {
  self: 'stockSellStorage.lijigoumai',
  joinTeam: 'stockSellStorage.canyupintuan',
  team: 'stockSellStorage.faqipintuan',
  confirmSku: 'components.skuPopup.queren',
};

/** Goods that are cheaper for several buyers together. */
export const GroupGoods = observer(function GroupGoods({product}: {product: Product}) {
  const {purchaseOrderStore, userStore} = useStores();
  const navigation = usePageNavigation();
  const panel = useSkuPanel<Purpose>('team');
  const link = useGroupLink(product.arrival);
  const [chosenTeam, setChosenTeam] = useState<GroupTeam>();
  const [isInviting, setIsInviting] = useState(false);
  const {productInfo, marketingCampaign, prices, ids} = product;

  const isQualified = Boolean(tagOf(marketingCampaign, ACTIVITY_GROUPPURCHASE_NUMBER));
  const teamNum = groupSizeOf(marketingCampaign);
  const singlePrice = prices.vipPrice || prices.ladderPrice;
  const groupPrice = (isQualified && marketingCampaign?.preferentialPrice) || singlePrice;

  function chooseTeam(team: GroupTeam) {
    setChosenTeam(team);
    if (!team.isInvite) panel.open('joinTeam');
    else if (panel.isMember()) setIsInviting(true);
  }

  const [confirm, isBusy] = useSubmit(async (sku: SkuRecord) => {
    const {purpose} = panel;
    const isInGroup = purpose === 'team' || purpose === 'joinTeam';
    if (!panel.isMember()) return;
    if (isInGroup && !isQualified) {
      Toast.show(formatMessage({id: 'stockSellStorage.notQualified'}));
      return;
    }
    if (!sku.stockNum) {
      Toast.show(formatMessage({id: 'stockSellStorage.zanwukucunkankanqi'}));
      return;
    }
    if (purpose === 'confirmSku') {
      panel.onClose();
      return;
    }
    const refusal = isInGroup && (await quantityRefusal('buyNow', sku, product));
    const teamId = purpose === 'joinTeam' ? chosenTeam?.teamId : undefined;
    return panel.unlessClosed(() => {
      if (refusal) return Toast.show(refusal);
      purchaseOrderStore.setShopMessageStore(
        orderLinesOf(product, {
          isPublish: true,
          isGroupPurchasing: isInGroup,
          activityDetails: groupActivities(product, teamId),
        }),
      );
      navigation.navigate('ConfirmOrder');
    });
  });

  return (
    <ProductFrame
      product={product}
      sharedPage="StocksSourcingDetailGroup"
      head={
        <BasicInfoCard
          data={productInfo}
          price={<GroupPrice price={groupPrice} former={prices.originalPrice} teamNum={teamNum} />}
          foot={<HistoricalBar product={product} />}
        />
      }
      offers={
        isQualified &&
        !link.isInvited && <GroupTeamSection commodityId={ids.commodityId} onJoin={chooseTeam} />
      }
      buttons={buttonsOf()}
      onChoose={() => panel.open('confirmSku')}
    >
      <SkuPanel
        product={product}
        visible={panel.visible}
        onClose={panel.onClose}
        productInfo={{
          ...productInfo,
          ...prices,
          ...(panel.purpose === 'self' ? {activePrive: 0} : {activePrive: groupPrice, teamNum}),
        }}
        onConfirm={confirm}
        confirmText={formatMessage({id: CONFIRM[panel.purpose]})}
        confirmLoading={isBusy || product.isPricing}
      />
      <GroupInvitePopup
        visible={isInviting}
        onClose={() => setIsInviting(false)}
        team={chosenTeam}
        shareInfo={invitationOf({
          ...sharedGoods(product),
          groupPrice,
          teamId: chosenTeam?.teamId,
          teamNum,
          mall: userStore.shopAndSite,
        })}
      />
    </ProductFrame>
  );

  function buttonsOf(): MainButton[] {
    if (link.isOtherMall) {
      const label = formatMessage({id: 'stocksSourcing.shangpinyixiajia'});
      return [{key: 'otherMall', label, disabled: true}];
    }
    if (link.isLoading) {
      return [{key: 'loading', label: formatMessage({id: 'common.zhengzaijiazai'}), disabled: true}];
    }
    const {team} = link;
    if (link.isInvited && !(team && link.isOpen)) {
      return [{key: 'ended', label: formatMessage({id: 'stockSellStorage.ended'}), disabled: true}];
    }
    if (link.isInvited && team) {
      return [
        {
          key: 'join',
          label: <TimeToJoin endTime={team.endTime} onOver={link.reload} />,
          accessibilityLabel: formatMessage({id: 'stockSellStorage.jixucanyupintuan'}),
          onPress: () => chooseTeam(team),
        },
      ];
    }
    const alone = formatMessage({id: 'stockSellStorage.dandugoumai'});
    const together = formatMessage({id: 'stockSellStorage.faqipintuan'});
    return [
      {
        key: 'alone',
        type: 'elegant',
        label: <TwoLines isDark price={singlePrice} text={alone} />,
        onPress: () => panel.open('self'),
      },
      {
        key: 'together',
        label: <TwoLines price={groupPrice} text={together} />,
        onPress: () => panel.open('team'),
      },
    ];
  }
});

type GroupPriceProps = {price: number; former: number; teamNum: number};

function GroupPrice({price, former, teamNum}: GroupPriceProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.prices}>
      <PriceText size={26} amount={numFormat(price)} former={priceFormat(former)} />
      {teamNum > 0 && (
        <TagLabel type="danger" name={formatMessage({id: 'stockSellStorage.rentuan', data: teamNum})} />
      )}
    </View>
  );
}

function TwoLines({price, text, isDark}: {price: number; text: string; isDark?: boolean}) {
  const styles = useStyles(createStyles);
  const colour = isDark && styles.dark;
  const [whole, decimals = '00'] = String(price).split('.');
  return (
    <View style={styles.lines}>
      <FrameText style={[styles.upper, colour]}>
        {`${formatMessage({id: 'common.unit$'})}${whole}.${decimals}`}
      </FrameText>
      <FrameText numberOfLines={1} style={[styles.lower, colour]}>
        {text}
      </FrameText>
    </View>
  );
}

/** Once the time is over, and not a moment before, the gateway says what has become of the team. */
function TimeToJoin({endTime, onOver}: {endTime: number; onOver: () => void}) {
  const styles = useStyles(createStyles);
  return (
    <CountDown count={Math.ceil((endTime - gatewayNow()) / 1000)} onFinish={onOver}>
      {(_left, {formatTimeString}) => (
        <View style={styles.lines}>
          <FrameText style={styles.upper}>
            {formatMessage({id: 'stockSellStorage.jixucanyupintuan'})}
          </FrameText>
          <FrameText style={styles.lower}>
            {formatMessage({id: 'stocksSourcing.shengyu', data: formatTimeString})}
          </FrameText>
        </View>
      )}
    </CountDown>
  );
}

const createStyles = ({colors, margins}: Theme) =>
  StyleSheet.create({
    prices: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: margins['margin-xs']},
    lines: {alignItems: 'center'},
    upper: {fontSize: 14, lineHeight: 18, fontWeight: '600', color: '#FFFFFF'},
    lower: {fontSize: 11, lineHeight: 14, color: '#FFFFFF', fontVariant: ['tabular-nums']},
    dark: {color: colors.primary},
  });
