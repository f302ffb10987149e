import {StyleSheet, Text} from 'react-native';
import {PublicApi} from '@/api';
import type {RepairGoods} from '@/api/types/afterSale';
import type {Page} from '@/api/types/common';
import {AsPageHeader} from '@/components/AsPageHeader';
import {Cell, CellItem} from '@/components/Cell';
import {Loaded} from '@/components/Loaded';
import {PriceText} from '@/components/Price';
import {SectionCard} from '@/components/SectionCard';
import {science} from '@/components/theme';
import {AFTER_SALE_KINDS, type AfterSaleKind, type Applications, useApplication} from '@/services/afterSale';
import {formatMessage} from '@/services/text';
import {type LoadedAnswer, useLoaded} from '@/services/useLoaded';
import {kindOfPage} from '../../kindOfPage';
import {kindText} from '../../kindText';
import {ReceiverCard} from '../../ReceiverCard';
import {AppliedGoodsList} from './AppliedGoodsList';
import {contentsOf, repairedGoods} from './contents';
import {Entries} from './Entries';
import {EvaluationCard} from './EvaluationCard';

type Props = {
  route: {
    name: 'RefundDetails' | 'ExchangeDetails' | 'RepairDetails';
    params: {returnId?: number; replaceId?: number; repairId?: number};
  };
};

/** One application of the buyer: how it stands, what it is about, and the ways to all that belongs to it. */
export default function Details({route}: Props) {
  const kind = kindOfPage(route.name);
  const id = route.params[AFTER_SALE_KINDS[kind].idName];
  const application = useApplication<AfterSaleKind>(kind, id);
  const repaired = useLoaded(
    () =>
      kind === 'repair' && id
        ? PublicApi.getAsMobileRepairGoodsPageRepairGoods({
            repairId: String(id),
            current: '1',
            pageSize: '99999',
          })
        : undefined,
    [kind, id],
  );
  // Another try is for the goods, too, when they have failed as well.
  const reload = () => {
    if (repaired.phase === 'failed') repaired.reload();
    return application.reload();
  };
  return (
    <AsPageHeader title={application.data?.outerStatusName}>
      <Loaded of={{...application, reload}}>
        {record => <Application kind={kind} record={record} repaired={repaired} />}
      </Loaded>
    </AsPageHeader>
  );
}

type ApplicationProps = {
  kind: AfterSaleKind;
  record: Applications[AfterSaleKind];
  /** The goods of a repair. */
  repaired: LoadedAnswer<Page<RepairGoods>>;
};

function Application({kind, record, repaired}: ApplicationProps) {
  const {goods, reason, refusal, refund, receiver} = contentsOf(record);
  const [reasonLabel, reasonText] = reason;
  const goodsList = (lines: NonNullable<typeof goods>) => (
    <AppliedGoodsList kind={kind} goods={lines} orderType={record.orderType} />
  );
  return (
    <>
      {refusal && (
        <SectionCard bodyStyle={styles.rows}>
          <Cell>
            <CellItem
              title={refusal.roleName}
              value={<Text style={styles.refusal}>{refusal.opinion}</Text>}
            />
          </Cell>
        </SectionCard>
      )}
      <SectionCard title={kindText(kind, 'shop.shop.commodity')}>
        {goods ? (
          goodsList(goods)
        ) : (
          <Loaded isSection of={repaired}>
            {({data}) => goodsList(repairedGoods(data ?? []))}
          </Loaded>
        )}
      </SectionCard>
      <SectionCard bodyStyle={styles.rows}>
        <Cell>
          {refund !== undefined && (
            <CellItem
              title={formatMessage({id: 'shop.receipt.refundAmountAll'})}
              value={<PriceText decimals="texts" amount={refund} size={16} />}
            />
          )}
          <CellItem title={formatMessage({id: reasonLabel})} value={reasonText} />
        </Cell>
      </SectionCard>
      {receiver?.address?.id && (
        <ReceiverCard title={formatMessage({id: receiver.title})} address={receiver.address} />
      )}
      {record.evaluate && <EvaluationCard {...record.evaluate} />}
      <Entries kind={kind} record={record} />
    </>
  );
}

const styles = StyleSheet.create({
  rows: {padding: 0},
  refusal: {fontSize: 14, lineHeight: 20, textAlign: 'right', color: science.colors.fault},
});
