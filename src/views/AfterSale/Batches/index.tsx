import {StyleSheet, View} from 'react-native';
import type {DeliveryBatch} from '@/api/types/afterSale';
import {AsPageHeader} from '@/components/AsPageHeader';
import {BottomBar} from '@/components/BottomBar';
import {Loaded, Nothing} from '@/components/Loaded';
import {AFTER_SALE_KINDS, useApplication} from '@/services/afterSale';
import type {Refreshing} from '@/services/route';
import {formatMessage} from '@/services/text';
import {CardTabs} from '../CardTabs';
import {BatchCard} from './BatchCard';
import {BatchGoods} from './BatchGoods';
import {BATCH_PAGES, batchesOf} from './batchPages';
import {HandShipment} from './HandShipment';
import type {AfterSaleBatchesParams, KnownBatches} from './routes';
import {useBatches} from './useBatches';

type Props = {
  route: {
    name: keyof AfterSaleBatchesParams;
    params: Refreshing & {returnId?: number; replaceId?: number} & Partial<KnownBatches>;
  };
};

/** The deliveries of a return or an exchange, one at a time: to look at, to send off, or to confirm. */
export default function Batches({route: {name, params}}: Props) {
  const {data: known, type, roleType, onRefresh} = params;
  const page = known
    ? {...BATCH_PAGES[name], kind: type ?? 'refund', isReceiver: roleType === 'addressee'}
    : BATCH_PAGES[name];
  const application = useApplication<'refund' | 'exchange'>(
    page.kind,
    params[AFTER_SALE_KINDS[page.kind].idName as 'returnId' | 'replaceId'],
  );
  const record = application.data;
  const {batches, active, choose, button} = useBatches({
    page,
    batches: known ?? batchesOf(page, record),
    step: record?.innerStatus,
    onRefresh,
    recheck: application.reload,
  });
  const head = {
    title: formatMessage({id: page.title}),
    extra: batches.length ? formatMessage({id: 'shop.other.shipments', count: batches.length}) : undefined,
  };

  if (record && page.byHand && page.byHand === record.taskType)
    return (
      <HandShipment {...head} page={page} application={record} batchButton={button} onRefresh={onRefresh} />
    );

  const tabs = (
    <CardTabs
      items={batches}
      keyOf={({batch}) => batch}
      active={active}
      onChoose={choose}
      card={(batch, isActive) => <BatchCard batch={batch} page={page} isActive={isActive} />}
    >
      {batch => <BatchGoods page={page} goods={goodsOf(batch)} orderType={record?.orderType} />}
    </CardTabs>
  );
  return (
    <View style={styles.page}>
      <AsPageHeader {...head}>
        {known ? tabs : <Loaded of={application}>{() => (batches.length ? tabs : <Nothing />)}</Loaded>}
      </AsPageHeader>
      {button && <BottomBar buttons={[button]} />}
    </View>
  );
}

const goodsOf = ({detailList}: DeliveryBatch) =>
  (detailList ?? []).map(({count, ...line}) => ({...line, applyCount: count}));

const styles = StyleSheet.create({page: {flex: 1}});
