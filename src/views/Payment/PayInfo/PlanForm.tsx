import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {InputScrollView, Toast} from '@/components/kit';
import {Nothing} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {SupplierWaySheet} from '@/components/Payment';
import {type Theme, useStyles} from '@/components/theme';
import {addMoney} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {PayNodeCard} from '../FillPayInfo/PayNodeCard';
import {type PayNode, submitFaultOf, withAmounts, withRatioOf} from '../FillPayInfo/paymentPlan';
import type {Supplier} from '../routes';

type Props = Supplier & {
  title: TextId;
  plan: PayNode[];
  /** What the payments add up to. Without it they keep their own amounts until a ratio changes. */
  total: number | undefined;
  hasCashOnDelivery: boolean;
  /** Stands at a payment's name in place of its number. */
  tagOf?: (payment: PayNode) => string;
  submitText: TextId;
  /** Says that a payment has no ratio or no way. */
  incompleteText: TextId;
  /** Gets the finished plan before the page closes. */
  onSubmit: (plan: PayNode[]) => void;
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

function wayNameOf({payWayName, channel}: PayNode) {
  const id = WAYS[Number(channel)];
  return payWayName || (id && formatMessage({id}));
}

/** The payments of a purchase order, each with its share and its way. */
export function PlanForm({plan: given, total, memberId, memberRoleId, hasCashOnDelivery, ...rest}: Props) {
  const {title, tagOf, submitText, incompleteText, onSubmit} = rest;
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const [plan, setPlan] = useState(() => {
    // The gateway may leave the numbers out.
    const numbered = given.map((node, index) => ({...node, payCount: node.payCount ?? index + 1}));
    return total ? withAmounts(numbered, total) : numbered;
  });
  const [sum] = useState(() => total || addMoney(...given.map(({payPrice}) => payPrice)));
  const [choosing, setChoosing] = useState<PayNode>();

  function submit() {
    const fault = submitFaultOf(plan, incompleteText);
    if (fault) return Toast.show(formatMessage({id: fault}));
    onSubmit(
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
    <Page title={formatMessage({id: title})}>
      {plan.length ? (
        <>
          <InputScrollView scrollProps={{contentContainerStyle: styles.cards}}>
            {plan.map(node => (
              <PayNodeCard
                key={node.payCount}
                node={{...node, payWayName: wayNameOf(node)}}
                tag={tagOf?.(node)}
                onRatio={typed => setPlan(old => withRatioOf(old, node.payCount, typed, sum))}
                onPayWay={() => setChoosing(node)}
              />
            ))}
          </InputScrollView>
          <BottomBar buttons={[{label: formatMessage({id: submitText}), onPress: submit}]} />
        </>
      ) : (
        <Nothing fills />
      )}
      <SupplierWaySheet
        visible={choosing !== undefined}
        memberId={memberId}
        memberRoleId={memberRoleId}
        hasCashOnDelivery={hasCashOnDelivery}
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
    </Page>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
  });
