import {observer} from 'mobx-react-lite';
import {StyleSheet, Text, View} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {Checkbox} from '@/components/Checkbox';
import {Toast} from '@/components/kit';
import {type Theme, useStyles} from '@/components/theme';
import {subtractMoney, writeMoney} from '@/services/money';
import {formatMessage, withColon} from '@/services/text';
import {useList} from './ListContext';
import {useCheckout} from './useCheckout';
import {useLineActions} from './useLineActions';

/** Ticks everything, and buys what is ticked; while the buyer tidies up, it deletes or collects that. */
export const SettlementBar = observer(function SettlementBar() {
  const list = useList();
  const [settle, isSettling] = useCheckout();
  const edit = useEditing();
  const {allNumber} = list.totals;
  const buttons = list.isEditing
    ? [
        {label: formatMessage({id: 'purchaseOrder.yidaoshoucang'}), plain: true, onPress: edit.collect},
        {label: formatMessage({id: 'payOrder.delete-tips'}), onPress: edit.remove},
      ]
    : [
        {
          label: formatMessage({id: 'payOrder.settlement'}),
          count: allNumber,
          onPress: settle,
          loading: isSettling,
        },
      ];
  return (
    <BottomBar buttons={buttons}>
      <Totals />
    </BottomBar>
  );
});

const Totals = observer(function Totals() {
  const styles = useStyles(createStyles);
  const list = useList();
  const {allPrice, originalPrice} = list.totals;
  const currency = formatMessage({id: 'common.unit$'});
  const saving = Math.max(0, subtractMoney(originalPrice, allPrice));
  return (
    <View style={styles.totals}>
      <Checkbox checked={list.isAllTicked} size={20} onChange={list.tickAll}>
        {formatMessage({id: 'payOrder.all-select'})}
      </Checkbox>
      {!list.isEditing && (
        <View aria-busy={list.prices === 'asked'} style={styles.amounts}>
          <Text style={styles.label}>
            {withColon(formatMessage({id: 'payOrder.all'}))}
            <Text style={styles.total}>{`${currency}${writeMoney(allPrice)}`}</Text>
          </Text>
          <Text style={styles.saving}>
            {`${formatMessage({id: 'payOrder.discount-alreadly'})} ${currency}${writeMoney(saving)}`}
          </Text>
        </View>
      )}
    </View>
  );
});

/** What the buyer does with the ticked lines in place of buying them. */
function useEditing() {
  const list = useList();
  const act = useLineActions();
  const leave = () => list.edit(false);
  const whenTicked = (run: () => void) => () =>
    list.tickedLines.length ? run() : Toast.show(formatMessage({id: 'payOrder.select-number'}));
  return {
    collect: whenTicked(() =>
      act({
        send: () =>
          list.calls?.collectAll([...new Set(list.tickedLines.map(line => Number(line.commodityId)))]),
        busy: 'payOrder.collection',
        success: 'payOrder.success-collection',
        onAnswer: leave,
      }),
    ),
    remove: whenTicked(() =>
      act({
        send: () => list.calls?.remove(list.tickedLines.map(({id}) => id)),
        busy: 'payOrder.deleteing',
        success: 'payOrder.deleteing-success',
        refusal: 'payOrder.deleteing-error',
        onAnswer: () => {
          leave();
          list.load();
        },
      }),
    ),
  };
}

const createStyles = ({colors, fonts, margins}: Theme) =>
  StyleSheet.create({
    totals: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: margins['margin-xs'],
    },
    amounts: {flexShrink: 1, alignItems: 'flex-end'},
    label: {fontSize: 13, color: fonts.black1},
    total: {fontSize: 18, fontWeight: '600', color: colors.promotion},
    saving: {fontSize: 11, color: fonts.black3},
  });
