import {StyleSheet, View} from 'react-native';
import {type IconName, Icons} from '@/components/kit';

/** The mark of each way to pay: a glyph on its colour. */
const MARKS = {
  alipay: ['alipay', '#1677FF'],
  wechat: ['wechat', '#07C160'],
  unionPay: ['creditcard', '#D9303E'],
  balance: ['wallet', '#F59A23'],
  transfer: ['bank', '#5B8FF9'],
  credit: ['accountbook', '#00A98F'],
  cash: ['truck', '#8C6DD7'],
  platformPoints: ['gift', '#EB9B00'],
  memberPoints: ['crown', '#EB9B00'],
  other: ['creditcard', '#8C8C8C'],
} as const satisfies Record<string, [IconName, string]>;

export type PayWayMark = keyof typeof MARKS;

export function PayWayIcon({mark, size = 28}: {mark: PayWayMark; size?: number}) {
  const [glyph, backgroundColor] = MARKS[mark];
  return (
    <View
      aria-hidden
      style={[styles.mark, {width: size, height: size, borderRadius: size / 4, backgroundColor}]}
    >
      <Icons name={glyph} size={Math.round(size * 0.64)} color="#FFFFFF" />
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {alignItems: 'center', justifyContent: 'center'},
});
