import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {InquiryProduct} from '@/api/types/inquiry';
import {PagedList} from '@/components/PagedList';
import {type Theme, useStyles} from '@/components/theme';
import {CardTitle} from '@/components/Worklist';
import {formatMessage} from '@/services/text';
import {priceText} from '../PurchaseOrder/orderTexts';

/** What the supplier asks for each of the goods. */
export function QuotedGoods({quotationId}: {quotationId: number}) {
  const styles = useStyles(createStyles);
  return (
    <PagedList
      ask={current => PublicApi.getTransactionMobileInquiryDetails({id: quotationId, current, pageSize: 10})}
      question={[quotationId]}
      row={goods => <QuotedGoodsCard goods={goods} />}
      separator={8}
      empty={formatMessage({id: 'workbench.zanwushuju~'})}
      canPull={false}
      contentStyle={styles.rows}
    />
  );
}

function QuotedGoodsCard({goods}: {goods: InquiryProduct}) {
  const styles = useStyles(createStyles);
  const {productName, unit, purchaseCount, money} = goods;
  return (
    <View style={styles.card}>
      <CardTitle>{productName}</CardTitle>
      <View style={styles.figures}>
        <Text style={styles.label}>
          {formatMessage({id: 'workbench.baojiadanwei：'})}
          <Text style={styles.figure}>{unit}</Text>
        </Text>
        <Text style={styles.label}>
          {formatMessage({id: 'workbench.caigoushuliang：'})}
          <Text style={styles.figure}>{purchaseCount}</Text>
        </Text>
      </View>
      <Text style={styles.amount}>
        {`${formatMessage({id: 'workbench.jine:'})} `}
        <Text style={styles.money}>{priceText(money)}</Text>
      </Text>
    </View>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    rows: {padding: paddings['padding-xs']},
    card: {...card, paddingHorizontal: paddings['padding-s']},
    figures: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      columnGap: margins['margin-l'],
      paddingBottom: paddings['padding-s'],
    },
    label: {fontSize: 12, lineHeight: 18, color: fonts.black3},
    figure: {color: fonts.black1},
    amount: {
      paddingVertical: paddings['padding-s'],
      borderTopWidth: 1,
      borderTopColor: colors.border,
      fontSize: 12,
      textAlign: 'right',
      color: fonts.black2,
    },
    money: {fontSize: 16, fontWeight: 'bold', color: colors.promotion},
  });
