import {StyleSheet, Text, View} from 'react-native';

/** The mark of each way to pay: a letter on its colour. */
const MARKS = {
  alipay: ['支', '#1677FF'],
  wechat: ['微', '#07C160'],
  unionPay: ['银', '#D9303E'],
  balance: ['￥', '#F59A23'],
  transfer: ['汇', '#5B8FF9'],
  credit: ['信', '#00A98F'],
  cash: ['货', '#8C6DD7'],
  platformPoints: ['积', '#EB9B00'],
  memberPoints: ['会', '#EB9B00'],
} as const;

export type PayWayMark = keyof typeof MARKS;

export function PayWayIcon({mark, size = 28}: {mark: PayWayMark; size?: number}) {
  const [letter, backgroundColor] = MARKS[mark];
  return (
    <View
      aria-hidden
      style={[styles.mark, {width: size, height: size, borderRadius: size / 4, backgroundColor}]}
    >
      <Text allowFontScaling={false} style={[styles.letter, {fontSize: size * 0.55, lineHeight: size}]}>
        {letter}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {alignItems: 'center', justifyContent: 'center'},
  letter: {fontWeight: '600', color: '#FFFFFF'},
});
