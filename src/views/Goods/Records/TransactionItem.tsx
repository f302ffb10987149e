import {StyleSheet, Text, View} from 'react-native';
import type {Transaction} from '@/api/types/order';
import {PreviewImage} from '@/components/PreviewImage';
import {type Theme, useStyles} from '@/components/theme';

/** Who bought the goods, when, and how many. */
export function TransactionItem({data}: {data: Transaction}) {
  const styles = useStyles(createStyles);
  const {logo, buyerMemberName, createTime, quantity, unit} = data;
  return (
    <View style={styles.item}>
      <PreviewImage source={logo} width={24} height={24} borderRadius={12} />
      <View style={styles.buyer}>
        <Text numberOfLines={1} style={styles.text}>
          {buyerMemberName}
        </Text>
        <Text style={styles.aside}>{createTime}</Text>
      </View>
      <Text style={styles.text}>
        {quantity}
        <Text style={styles.aside}> {unit}</Text>
      </Text>
    </View>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    item: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      padding: paddings['padding-s'],
    },
    buyer: {flex: 1, gap: margins['margin-xxs']},
    text: {fontSize: 12, color: fonts.black1},
    aside: {fontSize: 12, color: fonts.black3},
  });
