import creditIcon from '@assets/images/credit.png';
import {observer} from 'mobx-react-lite';
import type {ReactNode} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';
import {Toast} from '@/components/kit';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {isWithinChannel} from '@/stores/shopTypes';

export type BusinessCardShop = {
  id: number;
  memberId: number;
  name: string;
  logo?: string | null;
  /** 0 for a closed shop. */
  status?: number;
  creditPoint?: number | null;
  registerYears?: number | null;
};

type Props = {
  data: BusinessCardShop;
  /** Takes the place of the years on the platform. */
  describeExtra?: ReactNode;
  /** The right end of the card. */
  extra?: ReactNode;
  /** Called after the shop has been opened. */
  onClick?: () => void;
};

/** A shop at a glance. A tap visits it. */
export const BusinessCard = observer(function BusinessCard({data, describeExtra, extra, onClick}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {userStore} = useStores();
  const isClosed = data.status === 0;

  function visit() {
    if (isClosed) {
      Toast.show(formatMessage({id: 'components.businessCard.show'}));
      return;
    }
    // A channel knows its shops by their members.
    const isInChannel = isWithinChannel(userStore.shopAndSite?.shopType);
    navigation.navigate('ShopHome', {shopId: isInChannel ? data.memberId : data.id});
    onClick?.();
  }

  return (
    <View style={styles.card}>
      <Tappable onPress={visit} style={styles.shop}>
        <View style={styles.logo}>
          <PreviewImage source={data.logo} width={48} height={48} borderRadius={8} />
          {isClosed && (
            <View style={styles.closed}>
              <Text style={styles.closedText}>{formatMessage({id: 'components.businessCard.status'})}</Text>
            </View>
          )}
        </View>
        <View style={styles.centre}>
          <Text numberOfLines={1} style={styles.name}>
            {data.name}
          </Text>
          <View style={styles.tags}>
            <View style={styles.tag}>
              <Image source={creditIcon} style={styles.credit} />
              <Text style={styles.creditPoint}>{data.creditPoint}</Text>
            </View>
            {describeExtra || (
              <View style={styles.tag}>
                <Text style={styles.years}>
                  {formatMessage({id: 'components.businessCard.year', data: data.registerYears ?? 0})}
                </Text>
              </View>
            )}
          </View>
        </View>
      </Tappable>
      {extra}
    </View>
  );
});

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-s']},
    shop: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: margins['margin-s']},
    logo: {width: 48, height: 48, borderRadius: 8, overflow: 'hidden'},
    closed: {
      position: 'absolute',
      inset: 2,
      borderRadius: 22,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(0, 0, 0, 0.6)',
    },
    closedText: {fontSize: 10, color: '#FFFFFF'},
    centre: {flex: 1, gap: margins['margin-xxs']},
    name: {fontSize: 14, fontWeight: '500', color: fonts.black1},
    tags: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    tag: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 2,
      paddingHorizontal: paddings['padding-xxs'],
      paddingVertical: 2,
      borderRadius: 4,
      backgroundColor: colors.border,
    },
    credit: {width: 12, height: 12},
    creditPoint: {fontSize: 10, color: '#E7A13C'},
    years: {fontSize: 10, color: fonts.black2},
  });
