import {StyleSheet, Text, View} from 'react-native';
import type {PaymentFindResult} from '@/api/types/order';
import {type Theme, useStyles} from '@/components/theme';
import {multiplyMoney} from '@/services/money';
import type {Amounts} from '@/services/order/amounts';
import {formatMessage, joinTexts} from '@/services/text';

type Props = {amounts: Amounts; isFreightKnown: boolean; payNodes?: PaymentFindResult['payNodes']};

/** What the amount to pay is made of. */
export function AmountRows({amounts, isFreightKnown, payNodes}: Props) {
  const styles = useStyles(createStyles);
  const currency = formatMessage({id: 'common.unit$'});
  const {goods, tax, freight, promotion, coupon, points} = amounts;
  const rows = [
    [formatMessage({id: 'confirmOrder.commododity-amount'}), `+${currency}${goods}`],
    ...(tax === null
      ? []
      : [
          [
            formatMessage({id: 'confirmOrder.tax'}),
            `+ ${formatMessage({id: 'components.coupon.yuan'})}${tax}`,
          ],
        ]),
    [
      formatMessage({id: 'confirmOrder.freight'}),
      isFreightKnown ? `+${currency}${freight}` : formatMessage({id: 'confirmOrder.not-yet'}),
    ],
    [formatMessage({id: 'confirmOrder.promotion-discount'}), `-${currency}${promotion}`],
    [formatMessage({id: 'confirmOrder.coupon'}), `-${currency}${coupon}`],
    [formatMessage({id: 'confirmOrder.integral-deduction'}), `-${currency}${points}`],
  ];
  return (
    <View style={styles.card}>
      {rows.map(([label, value]) => (
        <View key={label} style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
      {Boolean(payNodes?.length) && <Text style={styles.note}>{instalmentNote(payNodes ?? [])}</Text>}
    </View>
  );
}

/** "注：订单金额分2次支付,下单支付30%,发货前支付70%". */
function instalmentNote(payNodes: PaymentFindResult['payNodes']) {
  const shares = payNodes.map(({payNode, payRate}) => `,${joinTexts(payNode, multiplyMoney(payRate, 100))}%`);
  const count = joinTexts(
    formatMessage({id: 'confirmOrder.ramarks'}),
    payNodes.length,
    formatMessage({id: 'confirmOrder.ramarks-2'}),
  );
  return count + shares.join('');
}

const createStyles = ({card, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, gap: margins['margin-s'], padding: paddings['padding-s']},
    row: {flexDirection: 'row', justifyContent: 'space-between', gap: margins['margin-s']},
    label: {flexShrink: 1, fontSize: 14, lineHeight: 20, color: fonts.black1},
    value: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    note: {fontSize: 12, lineHeight: 18, color: fonts.black3},
  });
