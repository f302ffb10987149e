import {StyleSheet} from 'react-native';
import {PublicApi} from '@/api';
import {AsPageHeader} from '@/components/AsPageHeader';
import {Cell, CellItem} from '@/components/Cell';
import {Loaded} from '@/components/Loaded';
import {PriceText} from '@/components/Price';
import {SectionCard} from '@/components/SectionCard';
import {AFTER_SALE_KINDS, type AfterSaleKind, type Applications, useApplication} from '@/services/afterSale';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {kindOfPage} from '../../kindOfPage';
import {ReceiverCard} from '../../ReceiverCard';
import {AppliedGoodsCard} from './AppliedGoodsCard';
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
  return (
    <AsPageHeader title={application.data?.outerStatusName}>
      <Loaded of={application}>
        {record => <Application kind={kind} id={Number(id)} record={record} />}
      </Loaded>
    </AsPageHeader>
  );
}

type ApplicationProps = {kind: AfterSaleKind; id: number; record: Applications[AfterSaleKind]};

function Application({kind, id, record}: ApplicationProps) {
  const {goods, reason, refund, receiver} = contentsOf(record);
  const [reasonLabel, reasonText] = reason;
  const repaired = useLoaded(
    () =>
      kind === 'repair'
        ? PublicApi.getAsMobileRepairGoodsPageRepairGoods({
            repairId: String(id),
            current: '1',
            pageSize: '99999',
          })
        : undefined,
    [kind, id],
  );
  const goodsCard = (lines: typeof goods = []) => (
    <AppliedGoodsCard kind={kind} goods={lines} orderType={record.orderType} />
  );
  return (
    <>
      {goods ? (
        goodsCard(goods)
      ) : (
        <Loaded isSection of={repaired}>
          {({data}) => goodsCard(repairedGoods(data ?? []))}
        </Loaded>
      )}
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

const styles = StyleSheet.create({rows: {padding: 0}});
