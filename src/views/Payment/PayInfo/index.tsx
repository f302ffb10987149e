import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {Header} from '@/components/Header';
import {InputScrollView, Toast} from '@/components/kit';
import {Nothing} from '@/components/Loaded';
import {SupplierWaySheet} from '@/components/Payment';
import {type Theme, useStyles} from '@/components/theme';
import {addMoney} from '@/services/money';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {PayNodeCard} from '../FillPayInfo/PayNodeCard';
import {type PayNode, submitFaultOf, withRatioOf} from '../FillPayInfo/paymentPlan';
import type {PaymentParams} from '../routes';

const PAID_AT_ONCE = 24;

/** Where a payment stands. */
const STATES: Record<number, TextId | undefined> = {
  1: 'workbench.dzf',
  2: 'workbench.dqrzfjg',
  3: 'workbench.qrdz',
  4: 'workbench.qrwdz',
};
/** The way of a payment whose plan does not name it. */
const WAYS: Record<number, TextId | undefined> = {
  1: 'workbench.zfb',
  2: 'workbench.wx',
  4: 'workbench.yezf',
  5: 'workbench.xxzfxszf',
  6: 'workbench.sxedzf',
  7: 'workbench.hdfk',
};

const textOf = (id?: TextId) => (id ? formatMessage({id}) : '');

/** Divides the payment of a purchase order that is being written. The opener gets the plan when it is submitted. */
export default function PayInfo({route: {params}}: PageProps<PaymentParams, 'PayInfo'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {payInfo, memberId, memberRoleId, sumPrice, processEnum, setPayInfo} = params;
  const [plan, setPlan] = useState(() =>
    payInfo.map((payment, index) => ({payCount: index + 1, ...payment}) as PayNode),
  );
  const [total] = useState(() => sumPrice || addMoney(...payInfo.map(({payPrice}) => payPrice)));
  const [choosing, setChoosing] = useState<PayNode>();

  function submit() {
    const fault = submitFaultOf(plan);
    if (fault) return Toast.show(formatMessage({id: fault}));
    setPayInfo?.(
      plan.map(payment => ({
        ...payment,
        payRatio: Number(payment.payRatio),
        payPrice: Number(payment.payPrice),
        payWay: Number(payment.payWay),
      })),
    );
    navigation.goBack();
  }

  const {payWay, channel} = choosing ?? {};
  return (
    <View style={styles.page}>
      <Header statusBar title={formatMessage({id: 'workbench.zhifuxinxi'})} />
      {plan.length ? (
        <>
          <InputScrollView scrollProps={{contentContainerStyle: styles.cards}}>
            {plan.map(node => (
              <PayNodeCard
                key={node.payCount}
                node={{...node, payWayName: node.payWayName ?? textOf(WAYS[Number(node.channel)])}}
                tag={textOf(STATES[Number(node.externalState)])}
                onRatio={typed => setPlan(old => withRatioOf(old, node.payCount, typed, total))}
                onPayWay={() => setChoosing(node)}
              />
            ))}
          </InputScrollView>
          <BottomBar buttons={[{label: formatMessage({id: 'workbench.tijiao'}), onPress: submit}]} />
        </>
      ) : (
        <Nothing fills />
      )}
      <SupplierWaySheet
        visible={choosing !== undefined}
        memberId={memberId}
        memberRoleId={memberRoleId}
        hasCashOnDelivery={Number(processEnum) === PAID_AT_ONCE}
        value={payWay && channel ? `${payWay}-${channel}` : undefined}
        onChoose={({payType, wayId, way}) =>
          setPlan(old =>
            old.map(node =>
              node.payCount === choosing?.payCount
                ? {...node, payWay: payType, channel: wayId, payWayName: way}
                : node,
            ),
          )
        }
        onClose={() => setChoosing(undefined)}
      />
    </View>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    cards: {padding: paddings['padding-s'], gap: margins['margin-s']},
  });
