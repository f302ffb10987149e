/*
 * Shows a shop's credit points in a small rounded badge, with the icon hanging over its left edge,
 * and the registered years in a bordered label beside it.
 */
import creditIcon from '@assets/images/credit.png';
import {Image, StyleSheet, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {formatMessage} from '@/services/text';

/**
 * The defaults fill in for undefined only, so a caller that may hold null has to turn it into 0
 * itself, as ShopItem does.
 */
type Props = {creditPoint?: number; registerYears?: number; hideYear?: boolean};

/** How far a shop is trusted, and how long it has been there. */
export function ShopCreditInfo({creditPoint = 0, registerYears = 0, hideYear = false}: Props) {
  return (
    <View style={styles.line}>
      <View style={styles.credit}>
        <Image accessible={false} source={creditIcon} style={styles.mark} />
        <FrameText style={styles.points}>{creditPoint}</FrameText>
      </View>
      {!hideYear && (
        <FrameText numberOfLines={1} style={styles.years}>
          {formatMessage({id: 'components.shopCreditInfo.registerYears', data: registerYears})}
        </FrameText>
      )}
    </View>
  );
}

/**
 * The mark is 14 wide and starts at -7, so half of it stands outside the badge. The marginLeft of
 * 7 makes room for that half, and the paddingLeft of 9 keeps the digits 2 clear of the other.
 */
const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  credit: {
    minHeight: 12,
    marginLeft: 7,
    paddingLeft: 9,
    paddingRight: 4,
    borderRadius: 6,
    justifyContent: 'center',
    backgroundColor: '#FFF3E0',
  },
  mark: {position: 'absolute', left: -7, top: -1, width: 14, height: 14},
  points: {fontSize: 10, lineHeight: 12, color: '#7A4B1D'},
  years: {
    flexShrink: 1,
    paddingHorizontal: 4,
    borderWidth: 0.5,
    borderRadius: 2,
    borderColor: '#4279DF',
    fontSize: 10,
    lineHeight: 13,
    color: '#4279DF',
  },
});
