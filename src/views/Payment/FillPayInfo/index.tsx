import {observer} from 'mobx-react-lite';
import {useEffect, useState} from 'react';
import {StyleSheet} from 'react-native';
import {PublicApi} from '@/api';
import {BottomBar} from '@/components/BottomBar';
import {InputScrollView, Toast} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {type PayWayOptionValue, PayWayPickerSheet, usePayWay} from '@/components/Payment';
import {type Theme, useStyles} from '@/components/theme';
import {addMoney} from '@/services/money';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {fnGetCheckPar} from '@/services/order/shops';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import type {PaymentParams} from '../routes';
import {PayNodeCard} from './PayNodeCard';
import {faultOf, type PayNode, plannedWays, proposedPlan, withPayWay, withRatio} from './paymentPlan';

/** Divides the amount of the order in preparation into payments, each with its way. */
export default observer(function FillPayInfo({route}: PageProps<PaymentParams, 'FillPayInfo'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {confirmOrderStore, purchaseOrderStore, userStore} = useStores();
  const {orderInfo, orderAmount, freightTotal, deliveryType} = confirmOrderStore;
  const total = addMoney(orderAmount, freightTotal);
  const held = orderInfo.paymentInformationResponses as PayNode[] | undefined;
  const [plan, setPlan] = useState<PayNode[]>(held ?? []);
  const [choosing, setChoosing] = useState<PayNode>();
  const [askedFor, setAskedFor] = useState<string>();
  const {payWays, fetchPayWay, fetchWayListLoading} = usePayWay();

  const proposal = useLoaded(() => {
    const vendors = fnGetCheckPar(purchaseOrderStore.shopMessageStore ?? {});
    const shopId = userStore.shopAndSite?.shopId;
    return held || !vendors.length
      ? undefined
      : PublicApi.postOrderMobileCreatePaymentFind({shopId, vendors});
  }, [held, purchaseOrderStore, userStore]);
  useEffect(() => {
    if (held) setPlan(held);
    else if (proposal.data) setPlan(proposedPlan(proposal.data, total));
  }, [held, proposal.data, total]);

  function choosePayWay(node: PayNode) {
    setChoosing(node);
    // What can be used depends on the amount.
    const question = `${node.payCount} ${node.payPrice}`;
    if (question === askedFor) return;
    setAskedFor(question);
    const {memberId, memberRoleId} = route.params;
    const vendor = {memberId: String(memberId), memberRoleId: String(memberRoleId)};
    fetchPayWay({...vendor, totalPrice: node.payPrice, deliveryType});
  }

  function confirm() {
    const fault = faultOf(plan);
    if (fault) return Toast.show(formatMessage({id: fault}));
    confirmOrderStore.setPaymentInfo(plan);
    confirmOrderStore.setOrderInfo({paymentInformationResponses: plan});
    navigation.goBack();
  }

  const {payWay, channel} = choosing ?? {};
  const chosen: PayWayOptionValue | undefined = payWay && channel ? `${payWay}-${channel}` : undefined;
  return (
    <Page title={formatMessage({id: 'purchaseOrder.tianxiezhifuxinxi'})}>
      <Loaded of={{...proposal, data: plan}}>
        {nodes => (
          <>
            <InputScrollView scrollProps={{contentContainerStyle: styles.cards}}>
              {nodes.map(node => (
                <PayNodeCard
                  key={node.payCount}
                  node={node}
                  onRatio={typed => setPlan(old => withRatio(old, node.payCount, typed || '0', total))}
                  onPayWay={() => choosePayWay(node)}
                />
              ))}
            </InputScrollView>
            <BottomBar
              buttons={[{label: formatMessage({id: 'purchaseOrder.querenzhifu'}), onPress: confirm}]}
            />
          </>
        )}
      </Loaded>
      <PayWayPickerSheet
        visible={choosing !== undefined}
        payWays={plannedWays(payWays)}
        loading={fetchWayListLoading}
        value={chosen}
        onCancel={() => setChoosing(undefined)}
        onConfirm={option =>
          setPlan(old =>
            old.map(node => (node.payCount === choosing?.payCount ? withPayWay(node, option) : node)),
          )
        }
      />
    </Page>
  );
});

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
  });
