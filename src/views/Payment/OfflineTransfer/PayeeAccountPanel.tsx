import type {BankAccount} from '@/api/types/account';
import {Cell} from '@/components/Cell';
import {Copy} from '@/components/Copy';
import {Loaded} from '@/components/Loaded';
import {formatMessage, type TextId} from '@/services/text';
import type {LoadedAnswer} from '@/services/useLoaded';

type Props = {
  column: {label: TextId; key: keyof BankAccount}[];
  dataSource: LoadedAnswer<BankAccount>;
};

/** The account that the buyer transfers the money to, to be copied into his bank's app. */
export const PayeeAccountPanel = ({column, dataSource}: Props) => (
  <Loaded of={dataSource} isSection>
    {account => (
      <Cell>
        {column.map(({label, key}) => {
          const text = account[key] && String(account[key]);
          return (
            <Cell.Item
              key={key}
              title={formatMessage({id: label})}
              value={text && <Copy text={text} description={text} />}
            />
          );
        })}
      </Cell>
    )}
  </Loaded>
);
