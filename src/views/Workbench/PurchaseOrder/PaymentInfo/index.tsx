import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {ScrollView, StyleSheet, Text} from 'react-native';
import type {Instalment} from '@/api/types/order';
import {Icons, Toast} from '@/components/kit';
import {Nothing} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {PictureViewer} from '@/components/PictureViewer';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {PaymentCard} from '../PaymentCard';
import {vouchersOf} from '../payments';

const TRANSFER = 2;
const TO_PLATFORM = 1;

/** The payments of the order that the opener has handed over. A bank transfer shows its vouchers. */
const PaymentInfo = observer(function PaymentInfo() {
  const styles = useStyles(createStyles);
  const {paymentInfoStore} = useStores();
  const payments = paymentInfoStore.paymentInfo as (Instalment & {orderType?: number})[];
  const [vouchers, setVouchers] = useState<string[]>([]);

  function show(payment: Instalment) {
    const found = vouchersOf(payment);
    setVouchers(found);
    if (!found.length) Toast.show(formatMessage({id: 'workbench.meiyouxiangguanshu'}));
  }

  return (
    <Page title={formatMessage({id: 'workbench.zhifuxinxi'})}>
      {payments.length ? (
        <ScrollView style={styles.scroller} contentContainerStyle={styles.cards}>
          {payments.map(payment => (
            <PaymentCard
              key={payment.id}
              title={formatMessage({
                id:
                  payment.ruleConfigurationId === TO_PLATFORM
                    ? 'workbench.paidToPlatform'
                    : 'workbench.paidToMember',
              })}
              payment={payment}
              orderType={payment.orderType}
            >
              {Number(payment.payWay) === TRANSFER && (
                <Tappable onPress={() => show(payment)} style={styles.vouchers}>
                  <Icons name="paperclip" size={16} color={science.fonts.black2} />
                  <Text style={styles.view}>{formatMessage({id: 'workbench.viewVouchers'})}</Text>
                  <Icons name="right" size={14} color={science.fonts.black4} />
                </Tappable>
              )}
            </PaymentCard>
          ))}
        </ScrollView>
      ) : (
        <Nothing fills />
      )}
      <PictureViewer visible={vouchers.length > 0} pictures={vouchers} onClose={() => setVouchers([])} />
    </Page>
  );
});

export default PaymentInfo;

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    scroller: {flex: 1},
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    vouchers: {
      flex: 1,
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
    },
    view: {flex: 1, fontSize: 14, color: fonts.black2},
  });
