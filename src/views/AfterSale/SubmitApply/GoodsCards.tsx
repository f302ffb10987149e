import {StyleSheet, Text, View} from 'react-native';
import type {ReplaceApplication, ReturnApplication} from '@/api/types/afterSale';
import {AsCard} from '@/components/AsCard';
import {Nothing} from '@/components/Loaded';
import {TagLabel} from '@/components/TagLabel';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';

type Props = {application: ReturnApplication | ReplaceApplication};

/** The goods of a return or an exchange, each with its counts and the way to all that is known of it. */
export function GoodsCards({application}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {orderType = 0} = application;

  const figure = (label: TextId, value: string | number) => (
    <View style={styles.figure}>
      <Text style={styles.label}>{formatMessage({id: label})}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
  const card = (
    line: {orderRecordId: number; productName: string; isNeedReturn?: number},
    figures: React.ReactNode,
    open: () => void,
  ) => (
    <AsCard
      key={line.orderRecordId}
      hasArrow
      title={line.productName}
      footLeft={<Text style={styles.label}>{formatMessage({id: 'shop.need.retreat'})}</Text>}
      footRight={
        line.isNeedReturn === 1 ? (
          <TagLabel type="danger" name={formatMessage({id: 'shop.btn.yes'})} />
        ) : (
          <Text style={styles.label}>{formatMessage({id: 'shop.btn.no'})}</Text>
        )
      }
      onPress={open}
    >
      <View style={styles.figures}>{figures}</View>
    </AsCard>
  );

  if (!application.goodsDetailList?.length) return <Nothing />;
  if ('replaceId' in application) {
    return application.goodsDetailList.map(line =>
      card(
        line,
        <>
          {figure('shop.num.purchase', line.purchaseCount)}
          {figure('shop.num.replace', line.replaceCount)}
        </>,
        () => navigation.navigate('ExchangeProductDetails', {record: line, orderType}),
      ),
    );
  }
  return application.goodsDetailList.map(line =>
    card(
      line,
      <>
        {figure('shop.num.retreat', line.returnCount)}
        {figure(
          'shop.receipt.refundAmount',
          `${formatMessage({id: 'common.unit$'})}${line.refundAmount ?? 0}`,
        )}
      </>,
      () => navigation.navigate('RefundProductDetails', {record: line}),
    ),
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    figures: {flexDirection: 'row', gap: margins['margin-m']},
    figure: {flex: 1, gap: margins['margin-xxs']},
    label: {fontSize: 12, lineHeight: 18, color: fonts.black3},
    value: {fontSize: 14, lineHeight: 20, color: fonts.black1},
  });
