import {type DependencyList, type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {PRICE_TYPE_INTEGRAL} from '@/services/order/constants';
import {formatMessage, type TextId} from '@/services/text';
import type {AskPage} from '@/services/usePagedList';
import type {GoodsParams} from '../routes';
import {EvaluateItem} from './EvaluateItem';
import {StarFilter} from './StarFilter';
import {TransactionItem} from './TransactionItem';

type RouteOf<Code extends keyof GoodsParams> = PageProps<GoodsParams, Code>['route'];
type Props = {route: RouteOf<'StocksSourcingEvaluateRecord'> | RouteOf<'StocksSourcingTransactionRecord'>};

/** All evaluations of goods, or all that was bought of them. */
export default function Records({route}: Props) {
  return route.name === 'StocksSourcingEvaluateRecord' ? (
    <Evaluations {...route.params} />
  ) : (
    <Transactions {...route.params} />
  );
}

function Evaluations({commodityId, shopType}: GoodsParams['StocksSourcingEvaluateRecord']) {
  const [starLevel, setStarLevel] = useState(0);
  const goods = {shopType, productId: commodityId};
  return (
    <RecordList
      title="stocksSourcing.pingjiajilu"
      filter={<StarFilter {...goods} value={starLevel} onChange={setStarLevel} />}
      ask={current =>
        PublicApi.getMemberMobileCommentMallTradeHistoryPage({...goods, starLevel, current, pageSize: 10})
      }
      question={[commodityId, shopType, starLevel]}
      row={evaluation => <EvaluateItem data={evaluation} />}
      empty="stocksSourcing.zanwupingjia~"
    />
  );
}

function Transactions(params: GoodsParams['StocksSourcingTransactionRecord']) {
  const {commodityId, shopId, priceType} = params;
  // What is had for points isn't bought.
  const isForPoints = Number(priceType) === PRICE_TYPE_INTEGRAL;
  return (
    <RecordList
      title={isForPoints ? 'stocksSourcing.quanbuduihuanji' : 'stocksSourcing.quanbujiaoyiji'}
      ask={current =>
        PublicApi.getOrderMobileCommonProductHistoryPage({
          shopId: shopId ?? 0,
          productId: commodityId,
          current,
          pageSize: 10,
        })
      }
      question={[commodityId, shopId]}
      row={transaction => <TransactionItem data={transaction} />}
      empty="stocksSourcing.zanwujilu~"
    />
  );
}

type ListProps<Row> = {
  title: TextId;
  filter?: ReactNode;
  ask: AskPage<Row>;
  question: DependencyList;
  row: (row: Row) => ReactNode;
  empty: TextId;
};

function RecordList<Row>({title, filter, ask, question, row, empty}: ListProps<Row>) {
  const styles = useStyles(createStyles);
  return (
    <Page title={formatMessage({id: title})}>
      {filter}
      <PagedList
        ask={ask}
        question={question}
        row={entry => <View style={styles.card}>{row(entry)}</View>}
        separator={8}
        empty={formatMessage({id: empty})}
        contentStyle={styles.rows}
      />
    </Page>
  );
}

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    rows: {padding: paddings['padding-xs']},
    card: {borderRadius: 8, backgroundColor: colors.background},
  });
