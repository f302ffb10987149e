import {Radio} from '@/components/Radio';
import type {AfterSaleKind} from '@/services/afterSale';
import {useReplacePage} from '@/services/navigation';
import {labelOf} from '@/services/text';

const KINDS = [
  {kind: 'exchange', name: 'shop.service.replace', page: 'ExchangeRecords'},
  {kind: 'refund', name: 'shop.service.refund', page: 'RefundRecords'},
  {kind: 'repair', name: 'shop.service.maintain', page: 'RepairRecords'},
] as const;

/** Leads from one kind of applications to another, whose list takes this one's place. */
export function KindSwitch({kind}: {kind: AfterSaleKind}) {
  const replacePage = useReplacePage();
  return (
    <Radio.Group<AfterSaleKind>
      type="radio.button"
      value={kind}
      onChange={next => {
        for (const {kind, page} of KINDS) if (kind === next) replacePage(page);
      }}
    >
      {KINDS.map(({kind, name}) => (
        <Radio.Button key={kind} value={kind}>
          {labelOf(name)}
        </Radio.Button>
      ))}
    </Radio.Group>
  );
}
