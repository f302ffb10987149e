import {StyleSheet, Text, View} from 'react-native';
import type {RefundLine} from '@/api/types/afterSale';
import {AsProductsItem} from '@/components/AsProducts';
import {BottomBar} from '@/components/BottomBar';
import {NoticeBar} from '@/components/NoticeBar';
import {Progress} from '@/components/Progress';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {asUnit, formatMessage, joinTexts, labelOf, perUnit, type TextId, withColon} from '@/services/text';
import {isOpen, shareOf, unconfirmedCount} from './refundLines';

type Props = {
  lines: RefundLine[];
  /** Offers to say whether the money has come, as long as that is open. */
  onConfirm?: (line: RefundLine) => void;
};

/** What comes back for each goods line of a return. */
export function RefundLineList({lines, onConfirm}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();

  return (
    <View style={styles.lines}>
      {lines.map((line, position) => {
        const {payAmount, purchaseAmount, refundAmount, returnCount} = line;
        const unconfirmed = unconfirmedCount(line);
        const showInfo = () => navigation.navigate('RefundInfo', {data: line.detailList ?? []});
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same goods may stand in two lines.
          <View key={position} style={styles.line}>
            <View style={styles.content}>
              <AsProductsItem data={line} />
              <View style={styles.amounts}>
                <Amount label="shop.purchase.ed" amount={payAmount} />
                <Amount label="shop.purchase.amount" amount={purchaseAmount} />
              </View>
              <Progress
                showInfo={false}
                percent={[shareOf(payAmount, purchaseAmount), shareOf(refundAmount, purchaseAmount)]}
                strokeColor={[science.colors.primary, science.colors.promotion]}
              />
              <Text style={styles.refund}>
                {`${withColon(labelOf('shop.service.refund'))}${formatMessage({id: 'common.unit$'})}${refundAmount ?? 0}`}
                <Text style={styles.count}>
                  {` (${joinTexts(returnCount ?? 0, formatMessage({id: 'shop.other.j'}))})`}
                </Text>
              </Text>
            </View>
            {unconfirmed > 0 && (
              <NoticeBar closable wrapable hasIcon={false} scrollable={false}>
                {joinTexts(
                  `${formatMessage({id: 'shop.other.ny'})} ${unconfirmed}`,
                  asUnit(formatMessage({id: 'shop.other.noSure'})),
                  onConfirm ? formatMessage({id: 'shop.other.click'}) : '',
                )}
              </NoticeBar>
            )}
            <BottomBar
              buttons={[
                {label: formatMessage({id: 'shop.receipt.refundInfo'}), plain: true, onPress: showInfo},
                onConfirm &&
                  line.detailList?.some(isOpen) && {
                    label: formatMessage({id: 'shop.receipt.refundSure'}),
                    onPress: () => onConfirm(line),
                  },
              ]}
            />
          </View>
        );
      })}
    </View>
  );
}

function Amount({label, amount}: {label: TextId; amount?: number}) {
  const styles = useStyles(createStyles);
  return (
    <Text style={styles.amount}>
      {`${perUnit(labelOf(label), formatMessage({id: 'shop.other.y'}))}: ${amount ?? 0}`}
    </Text>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    lines: {gap: margins['margin-xs']},
    line: {...card, overflow: 'hidden'},
    content: {gap: margins['margin-s'], padding: paddings['padding-s']},
    amounts: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      gap: margins['margin-xs'],
    },
    amount: {fontSize: 12, color: fonts.black2},
    refund: {
      alignSelf: 'flex-start',
      paddingHorizontal: paddings['padding-xs'],
      paddingVertical: 4,
      borderRadius: 12,
      overflow: 'hidden',
      fontSize: 12,
      color: colors.promotion,
      backgroundColor: '#FFF0F2',
    },
    count: {color: fonts.black3},
  });
