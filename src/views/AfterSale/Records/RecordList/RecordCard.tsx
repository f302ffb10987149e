import {StyleSheet, Text, View} from 'react-native';
import {AppButton} from '@/components/AppButton';
import {type AsGoodsLine, AsProducts} from '@/components/AsProducts';
import {PartnerLine} from '@/components/PartnerLine';
import {PriceText} from '@/components/Price';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage, labelOf} from '@/services/text';
import type {RecordedApplication} from './records';

type Props = {
  row: RecordedApplication;
  /** How many pieces are sent in. */
  quantity?: number;
  /** What comes next. */
  step?: {label: string; isQuiet?: boolean; onPress: () => void};
  onPress: () => void;
};

/** One of the buyer's applications: with which shop, how it stands, and what it is about. */
export function RecordCard({row, quantity, step, onPress}: Props) {
  const styles = useStyles(createStyles);
  const {shopName, shopLogo, outerStatusName, orderType} = row;
  const refund = 'refundAmount' in row ? (row.refundAmount ?? 0) : undefined;
  return (
    <View style={styles.card}>
      <Tappable accessibilityRole="link" fade={0.9} onPress={onPress} style={styles.application}>
        <PartnerLine logo={shopLogo} name={shopName} state={outerStatusName} />
        <AsProducts<AsGoodsLine> size="large" dataSource={row.productList ?? []} orderType={orderType} />
        {quantity !== undefined && (
          <View style={styles.sums}>
            <Text style={styles.label}>{`${formatMessage({id: 'shop.application.num'})}: ${quantity}`}</Text>
            {refund !== undefined && (
              <View style={styles.refund}>
                <Text style={styles.label}>
                  {`${labelOf('shop.service.refund', 'shop.application.amount')}:`}
                </Text>
                <PriceText decimals="texts" amount={refund} size={16} />
              </View>
            )}
          </View>
        )}
      </Tappable>
      {step && (
        <View style={styles.foot}>
          <AppButton
            round
            plain
            size="small"
            type={step.isQuiet ? undefined : 'primary'}
            onPress={step.onPress}
          >
            {step.label}
          </AppButton>
        </View>
      )}
    </View>
  );
}

const createStyles = ({card, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, gap: margins['margin-s'], padding: paddings['padding-s']},
    application: {gap: margins['margin-s']},
    sums: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'baseline',
      justifyContent: 'space-between',
      columnGap: margins['margin-m'],
    },
    refund: {flexDirection: 'row', alignItems: 'baseline', gap: margins['margin-xxs']},
    label: {fontSize: 12, lineHeight: 20, color: fonts.black3},
    foot: {flexDirection: 'row', justifyContent: 'flex-end'},
  });
