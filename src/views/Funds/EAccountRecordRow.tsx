import {StyleSheet, Text, View} from 'react-native';
import type {EAccountTradeRecord} from '@/api/types/account';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {TradeTypeMark} from './TradeMark';

export const eAccountRecordRow = (record: EAccountTradeRecord) => <EAccountRecordRow record={record} />;
export const nameEAccountRecord = ({tradeNo}: EAccountTradeRecord) => tradeNo;

/** A change of the e-account, in a list; its details open with a tap. */
function EAccountRecordRow({record}: {record: EAccountTradeRecord}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  return (
    <Tappable
      onPress={() => navigation.navigate('EAccountTradingDetail', {detail: record})}
      style={styles.row}
    >
      <TradeTypeMark type={record.tradeType} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text style={styles.name}>{record.tradeType}</Text>
          <Text style={styles.amount}>{record.chgAmount}</Text>
        </View>
        <View style={styles.line}>
          <Text style={styles.note}>{record.changeTime}</Text>
          <Text style={styles.note}>{record.type}</Text>
        </View>
      </View>
    </Tappable>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
      backgroundColor: colors.card,
    },
    lines: {flex: 1, gap: margins['margin-xxs']},
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: margins['margin-xs'],
    },
    name: {flex: 1, fontSize: 15, lineHeight: 22, color: fonts.black1},
    amount: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: fonts.black1},
    note: {fontSize: 12, lineHeight: 18, color: fonts.black3},
  });
