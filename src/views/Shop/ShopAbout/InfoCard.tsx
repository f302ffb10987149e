import type {ComponentProps} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {ShopProfile} from '@/api/types/mall';
import {Icons} from '@/components/kit';
import {PreviewImage} from '@/components/PreviewImage';
import {ShopCreditInfo, ShopStars} from '@/components/ShopItem';
import {TagLabel} from '@/components/TagLabel';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {outside} from '@/platform/outside';
import {formatMessage} from '@/services/text';
import {LAYOUT_TYPE, type SellerLayout} from '@/stores/shopTypes';

/** Who the shop is and where it can be reached. */
export function InfoCard({profile, type}: {profile: ShopProfile; type: SellerLayout}) {
  const styles = useStyles(createStyles);
  const isOwn = type === LAYOUT_TYPE.own;
  const {name, memberName, logo, creditPoint, registerYears, avgTradeCommentStar, phone, address} = profile;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <PreviewImage source={logo} width={48} height={48} borderRadius={isOwn ? 4 : 24} />
        <View style={styles.who}>
          <Text accessibilityRole="header" numberOfLines={2} style={styles.name}>
            {name || memberName}
          </Text>
          {isOwn ? (
            <View style={styles.stars}>
              <TagLabel type="success" name={formatMessage({id: 'shopView.about.ownTagText'})} />
            </View>
          ) : (
            <>
              <ShopCreditInfo creditPoint={creditPoint ?? 0} registerYears={registerYears ?? 0} />
              <View style={styles.stars}>
                <Text style={styles.average}>{avgTradeCommentStar ?? 0}</Text>
                <ShopStars average={avgTradeCommentStar} size={16} />
              </View>
            </>
          )}
        </View>
      </View>
      {Boolean(phone) && (
        <Tappable accessibilityRole="link" onPress={() => outside.open(`tel:${phone}`)} style={styles.line}>
          <Contact icon="phone">{phone}</Contact>
          <Icons name="right" size={14} color={science.fonts.black4} />
        </Tappable>
      )}
      {Boolean(address) && (
        <View style={styles.line}>
          <Contact icon="map-pin">{address}</Contact>
        </View>
      )}
    </View>
  );
}

type ContactProps = {
  icon: Extract<ComponentProps<typeof Icons>, {type: 'feather'}>['name'];
  children?: string;
};

function Contact({icon, children}: ContactProps) {
  const styles = useStyles(createStyles);
  return (
    <>
      <Icons type="feather" name={icon} size={16} color={science.fonts.black2} />
      <Text style={styles.contact}>{children}</Text>
    </>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {paddingHorizontal: paddings['padding-s'], borderRadius: 8, backgroundColor: colors.background},
    head: {flexDirection: 'row', gap: margins['margin-s'], paddingVertical: paddings['padding-s']},
    who: {flex: 1, gap: margins['margin-xs']},
    name: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: fonts.black1},
    stars: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    average: {
      paddingHorizontal: 6,
      borderRadius: 4,
      overflow: 'hidden',
      fontSize: 12,
      lineHeight: 20,
      color: fonts.black2,
      backgroundColor: colors.border,
    },
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      minHeight: 48,
      borderTopWidth: 1,
      borderTopColor: colors.border,
    },
    contact: {flex: 1, paddingVertical: 6, fontSize: 14, lineHeight: 20, color: fonts.black1},
  });
