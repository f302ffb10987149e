import {Text} from 'react-native';
import {Cell, CellItem} from '@/components/Cell';
import {SectionCard} from '@/components/SectionCard';
import {science} from '@/components/theme';
import {formatMessage} from '@/services/text';
import type {Payee} from './usePayee';

type Props = {
  payee: Payee | undefined;
  /** The bank account on record can be changed from here. */
  isEditable: boolean;
  /** Also binds one where there is none. */
  onEdit: () => void;
};

/** Where withdrawn money goes. */
export function BankCard({payee, isEditable, onEdit}: Props) {
  const title = formatMessage({id: 'pay.account.card'});
  if (!payee?.account) {
    const invitation = formatMessage({id: 'pay.account.bindCard'});
    return (
      <Cell>
        <CellItem clickable hasArrow title={title} value={invitation} onPress={onEdit} />
      </Cell>
    );
  }
  return (
    <SectionCard
      title={title}
      extra={
        isEditable && (
          <Text style={{color: science.colors.primary}}>{formatMessage({id: 'pay.account.eidt'})}</Text>
        )
      }
      onHeaderClick={isEditable ? onEdit : undefined}
      bodyStyle={{paddingHorizontal: 0, paddingVertical: 0}}
    >
      <Cell>
        <CellItem title={formatMessage({id: 'pay.account.name'})} value={payee.name} />
        <CellItem title={formatMessage({id: 'pay.account.num'})} value={payee.account} />
        <CellItem title={formatMessage({id: 'pay.account.bank'})} value={payee.bank} />
      </Cell>
    </SectionCard>
  );
}
