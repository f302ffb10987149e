import {ScrollView, StyleSheet} from 'react-native';
import {InfoList} from '@/components/InfoList';
import {Page} from '@/components/Page';
import {type Theme, useStyles} from '@/components/theme';
import type {AfterSaleKind} from '@/services/afterSale';
import {formatMessage, type TextId} from '@/services/text';
import {kindOfPage} from '../../kindOfPage';
import {type ApplicationLine, ASKED, orderRows} from './lines';
import {PayInfo} from './PayInfo';

type Props = {
  route: {
    name: 'RefundProductDetails' | 'ExchangeProductDetails' | 'RepairProductDetails';
    params: {record: ApplicationLine; orderType?: number};
  };
};

const TITLES: Record<AfterSaleKind, TextId> = {
  refund: 'shop.info.productRetreat',
  exchange: 'shop.info.product',
  repair: 'shop.maintain.product',
};

/** Goods of an application: what was bought of them, and what becomes of them. */
export default function ProductDetails({route}: Props) {
  const styles = useStyles(createStyles);
  const {record, orderType} = route.params;
  const kind = kindOfPage(route.name);
  const asked = <InfoList dataSource={ASKED[kind](record)} />;
  return (
    <Page title={formatMessage({id: TITLES[kind]})}>
      <ScrollView contentContainerStyle={styles.cards}>
        {kind === 'refund' && asked}
        <InfoList dataSource={orderRows(record, kind, orderType)} />
        {kind === 'refund' ? <PayInfo payments={record.payList ?? []} /> : asked}
      </ScrollView>
    </Page>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    cards: {
      gap: margins['margin-xs'],
      padding: paddings['padding-xs'],
      paddingBottom: paddings['padding-xxl'],
    },
  });
