import type {AddressRecord} from '@/api/types/address';
import type {UploadItem} from '@/components/Upload';
import type {AfterSaleKind, Applications} from '@/services/afterSale';
import {formatMessage} from '@/services/text';
import {isJSONStr} from '@/services/utilities';
import {type Receiver, ReceiverCard} from '../ReceiverCard';
import type {CountedGoods} from '../routes';
import {Attachments} from './Attachments';
import {BasicInfo} from './BasicInfo';
import {JourneyCard} from './JourneyCard';
import {RepairGoods} from './RepairGoods';
import {ReplacementCard} from './ReplacementCard';

type Application = Applications[AfterSaleKind];

type Props = {
  kind: AfterSaleKind;
  isEdit: boolean;
  application: Application;
  onChange: (change: Partial<Application>) => void;
  files: UploadItem[];
  onFiles: (files: UploadItem[]) => void;
  /** Of a repair; nothing until they have come. */
  goods?: CountedGoods[];
  onGoods: (goods: CountedGoods[]) => void;
};

/** All that a saved application says, and what of it can be changed. */
export function InfoTab({kind, isEdit, application, onChange, files, onFiles, goods, onGoods}: Props) {
  const attachments = <Attachments files={files} onChange={isEdit ? onFiles : undefined} />;
  return (
    <>
      <BasicInfo
        application={application}
        onSummary={isEdit ? applyAbstract => onChange({applyAbstract}) : undefined}
      />
      {'repairAddress' in application ? (
        <>
          {goods && (
            <RepairGoods
              goods={goods}
              reason={application.repaireReason}
              onChange={isEdit ? onGoods : undefined}
            />
          )}
          {attachments}
          <ReceiverCard<AddressRecord>
            title={formatMessage({id: 'shop.address.maintain'})}
            address={(isJSONStr(application.repairAddress) as Receiver | null) ?? undefined}
            onChoose={isEdit ? address => onChange({repairAddress: JSON.stringify(address)}) : undefined}
          />
        </>
      ) : (
        <>
          {attachments}
          <JourneyCard
            journey={application.returnGoodsAddress ?? {}}
            onChange={isEdit ? returnGoodsAddress => onChange({returnGoodsAddress}) : undefined}
          />
          {kind === 'exchange' && (
            <ReplacementCard
              journey={('replaceGoodsAddress' in application && application.replaceGoodsAddress) || {}}
              onChange={isEdit ? replaceGoodsAddress => onChange({replaceGoodsAddress}) : undefined}
            />
          )}
        </>
      )}
    </>
  );
}
