import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {GroupPurchase} from '@/api/types/marketing';
import type {BuyerOrder} from '@/api/types/order';
import {AppButton} from '@/components/AppButton';
import {Avatar} from '@/components/Avatar';
import {GroupInvitePopup, invitationOf} from '@/components/GroupInvitation';
import {Icons} from '@/components/kit';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {GroupBuyCountdown} from '../GroupBuyCountdown';

const OPEN = 1;
const FAILED = 3;
const SUCCEEDED = 4;

type Props = {order: BuyerOrder; group?: GroupPurchase | null};

/** The group in which the goods are bought: whom it waits for, or what came of it. */
export function GroupCard({order, group}: Props) {
  const styles = useStyles(createStyles);
  const members = group?.itemList ?? [];
  const hasSucceeded = order.promotionStatus === SUCCEEDED;
  if (order.promotionStatus === FAILED || hasSucceeded) {
    return (
      <View style={styles.card}>
        <View style={styles.outcome}>
          <Icons
            name={hasSucceeded ? 'checkcircleo' : 'exclamationcircleo'}
            size={24}
            color={hasSucceeded ? science.colors.primary : science.fonts.black3}
          />
          <Text style={styles.title}>
            {formatMessage({id: hasSucceeded ? 'stockSellStorage.gongxi' : 'stockSellStorage.yihang'})}
          </Text>
        </View>
        {hasSucceeded && <Members members={members} size={32} hasCount />}
      </View>
    );
  }
  if (group?.status !== OPEN) return null;
  return <OpenGroup order={order} group={group} />;
}

const OpenGroup = observer(function OpenGroup({order, group}: {order: BuyerOrder; group: GroupPurchase}) {
  const styles = useStyles(createStyles);
  const {userStore} = useStores();
  const [isInviting, setIsInviting] = useState(false);
  const goods = order.products?.[0];
  const invitation = invitationOf({
    commodityId: goods?.productId,
    skuId: goods?.skuId,
    name: goods?.name,
    picture: goods?.logo,
    price: goods?.price,
    groupPrice: goods?.refPrice,
    teamId: order.groupId,
    teamNum: group.assembleNum,
    mall: userStore.shopAndSite,
  });
  const title = formatMessage({
    id: 'order.group.share',
    price: goods?.price,
    num: group.assembleNum,
    groupPrice: goods?.refPrice,
  });
  return (
    <View style={styles.card}>
      <Members members={group.itemList ?? []} size={34} />
      <View style={styles.countdown}>
        <GroupBuyCountdown
          endTime={group.endTime}
          missing={group.num}
          ended={<Text style={styles.text}>{formatMessage({id: 'stockSellStorage.yiguoqi'})}</Text>}
        >
          <View style={styles.invite}>
            <AppButton block type="primary" onPress={() => setIsInviting(true)}>
              {formatMessage({id: 'stockSellStorage.yaoqinghaoyou'})}
            </AppButton>
          </View>
        </GroupBuyCountdown>
      </View>
      <GroupInvitePopup
        visible={isInviting}
        onClose={() => setIsInviting(false)}
        team={{leftNum: group.num, endTime: group.endTime}}
        shareInfo={{...invitation, title}}
      />
    </View>
  );
});

type MembersProps = {members: {logo: string}[]; size: number; hasCount?: boolean};

function Members({members, size, hasCount}: MembersProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.members}>
      {members.map(({logo}, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a member has nothing else that tells him apart.
        <Avatar key={place} logo={logo} size={size} />
      ))}
      {hasCount && members.length > 0 && (
        <View style={[styles.badge, {width: size, height: size, borderRadius: size / 2}]}>
          <Text style={styles.badgeText}>{`+${members.length}`}</Text>
        </View>
      )}
    </View>
  );
}

const createStyles = ({card, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, alignItems: 'center', gap: margins['margin-s'], padding: paddings['padding-s']},
    outcome: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    title: {fontSize: 15, fontWeight: '600', color: fonts.black1},
    text: {fontSize: 13, color: fonts.black3},
    countdown: {alignSelf: 'stretch'},
    invite: {alignSelf: 'stretch', marginTop: margins['margin-xs']},
    members: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: margins['margin-xs']},
    badge: {alignItems: 'center', justifyContent: 'center', backgroundColor: fonts.black1},
    badgeText: {fontSize: 12, color: '#FFFFFF'},
  });
