import {StyleSheet, Text, View} from 'react-native';
import type {MembershipCard} from '@/api/types/member';
import {Icons} from '@/components/kit';
import {PreviewImage, ProgressiveImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {numFormat} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';

/** What the member has with one organisation. A tap opens his membership there. */
export function CardBagItem({card}: {card: MembershipCard}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {upperMemberId, upperRoleId, upperMemberName, logo, currentPoint, sumReturnMoney} = card;
  const open = () =>
    navigation.navigate('ShopApply', {
      shopInfo: {memberId: upperMemberId, roleId: upperRoleId, memberName: upperMemberName},
    });
  const figure = (id: TextId, value: number) => (
    <View style={styles.column}>
      <Text style={styles.label}>{formatMessage({id})}</Text>
      <Text style={styles.value}>{numFormat(value)}</Text>
    </View>
  );
  return (
    <Tappable accessibilityRole="link" onPress={open} style={styles.card}>
      <View style={styles.head}>
        {Boolean(logo) && <ProgressiveImage blurRadius={8} fullSource={{uri: logo}} style={styles.ground} />}
        <View style={[styles.ground, styles.shade]} />
        <View style={styles.logo}>
          {logo ? (
            <PreviewImage source={logo} width={50} height={50} />
          ) : (
            <Icons name="user" size={36} color="#FFFFFF" />
          )}
        </View>
        <Text numberOfLines={2} style={styles.name}>
          {upperMemberName}
        </Text>
      </View>
      <View style={styles.figures}>
        {figure('myCardBag.word.pointsAvailable', currentPoint)}
        {figure('myCardBag.word.cumulativeCashback', sumReturnMoney)}
      </View>
    </Tappable>
  );
}

const createStyles = ({card, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, overflow: 'hidden'},
    head: {
      minHeight: 70,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      paddingHorizontal: paddings['padding-m'],
      paddingVertical: paddings['padding-xs'],
      overflow: 'hidden',
      backgroundColor: fonts.black3,
    },
    ground: {...StyleSheet.absoluteFill},
    shade: {backgroundColor: 'rgba(25, 25, 25, 0.35)'},
    logo: {
      width: 50,
      height: 50,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 4,
      backgroundColor: fonts.black4,
    },
    name: {flex: 1, fontSize: 16, fontWeight: '600', color: '#FFFFFF'},
    figures: {
      minHeight: 70,
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: paddings['padding-xs'],
    },
    column: {flex: 1, alignItems: 'center', gap: margins['margin-xxs']},
    label: {fontSize: 12, color: fonts.black3},
    value: {fontSize: 18, fontWeight: '700', color: fonts.black1},
  });
