import {ScrollView, StyleSheet, Text} from 'react-native';
import {AsCard} from '@/components/AsCard';
import {Descriptions} from '@/components/Descriptions';
import {Nothing} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {PAY_WAY} from '@/components/Payment/payWays';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {formatMessage, joinTexts} from '@/services/text';
import type {AfterSaleParams} from '../routes';

const money = (amount: number | undefined) => `${formatMessage({id: 'common.unit$'})}${amount ?? 0}`;

/** What comes back of each payment for one goods line. */
export default function RefundEditReturnmount({route}: PageProps<AfterSaleParams, 'RefundEditReturnmount'>) {
  const styles = useStyles(createStyles);
  const {payList = []} = route.params;
  const title = formatMessage({id: 'shop.receipt.refundAmount'});
  return (
    <Page title={title}>
      <ScrollView contentContainerStyle={styles.cards}>
        {!payList.length && <Nothing fills />}
        {payList.map(({payId, payNode, payAmount, payRatio, payWay, refundAmount}) => (
          <AsCard
            key={payId}
            ribbon={false}
            title={payNode}
            footLeft={<Text style={styles.label}>{title}</Text>}
            footRight={<Text style={styles.refund}>{money(refundAmount)}</Text>}
          >
            <Descriptions column={1} labelWidth={72}>
              <Descriptions.Item label={formatMessage({id: 'shop.pay.amount'})}>
                {money(payAmount)}
              </Descriptions.Item>
              <Descriptions.Item label={formatMessage({id: 'shop.pay.proportion'})}>
                {joinTexts(payRatio, '%')}
              </Descriptions.Item>
              <Descriptions.Item label={formatMessage({id: 'shop.pay.way'})}>
                {PAY_WAY[payWay] && formatMessage({id: PAY_WAY[payWay]})}
              </Descriptions.Item>
            </Descriptions>
          </AsCard>
        ))}
      </ScrollView>
    </Page>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    cards: {flexGrow: 1, gap: margins['margin-xs'], padding: paddings['padding-xs']},
    label: {fontSize: 14, color: fonts.black2},
    refund: {fontSize: 16, fontWeight: '600', color: colors.promotion},
  });
