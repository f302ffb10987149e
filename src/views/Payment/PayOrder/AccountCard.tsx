import {Cell} from '@/components/Cell';
import {Loaded} from '@/components/Loaded';
import {priceFormat} from '@/services/money';
import {formatMessage} from '@/services/text';
import type {LoadedAnswer} from '@/services/useLoaded';
import type {AccountRow} from './useAccount';

/** What there is to pay with. */
export const AccountCard = ({of}: {of: LoadedAnswer<AccountRow[]>}) => (
  <Loaded of={of} isSection empty={null}>
    {rows => (
      <Cell>
        {rows.map(({label, amount}) => (
          <Cell.Item
            key={label}
            title={formatMessage({id: label})}
            value={formatMessage({id: 'common.unit$'}) + (priceFormat(amount) || '0.00')}
          />
        ))}
      </Cell>
    )}
  </Loaded>
);
