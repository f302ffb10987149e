import {useState} from 'react';
import {PublicApi} from '@/api';
import {Cell, CellItem} from '@/components/Cell';
import {Loaded} from '@/components/Loaded';
import type {PageProps} from '@/services/navigation';
import {forgetRemittance, keepRemittance} from '@/services/remittance';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import {useStores} from '@/stores';
import type {SignatureParams} from '../routes';
import {SignatureStep} from '../SignatureStep';
import {TitledSection} from '../TitledSection';
import {useSignatureEnd} from '../useSignatureEnd';
import {RemittedAmount} from './RemittedAmount';

/** A small amount goes to the company's account; whoever can tell how much it was speaks for the company. */
export default function Certification({route: {params}}: PageProps<SignatureParams, 'Certification'>) {
  const {showOutcome} = useSignatureEnd();
  const {userStore} = useStores();
  const {signatureAuthLogId} = params;
  const [hasRemitted, setHasRemitted] = useState(params.hasRemitted ?? false);
  const [amount, setAmount] = useState('');
  const {memberId = '', memberRoleId = ''} = userStore.userInfo ?? {};
  const account = useLoaded(
    () => PublicApi.getSettleAccountsMobileAccountGetAccountConfig({memberId, roleId: memberRoleId}),
    [memberId, memberRoleId],
  );
  const {name = '', bankAccount = '', bankDeposit = ''} = account.data ?? {};

  const [remit, isRemitting] = useSave(
    () =>
      PublicApi.postOrderMobileSignatureAuthPaymentVerify({
        ...{signatureAuthLogId, bankName: bankDeposit, cardNo: bankAccount},
      }),
    {
      tell: () => keepRemittance({signatureAuthLogId, memberId: Number(memberId)}),
      next: () => setHasRemitted(true),
    },
  );
  const [verify, isVerifying] = useSave(
    () => PublicApi.postOrderMobileSignatureAuthPaymentVerifyAmount({signatureAuthLogId, amount}),
    {tell: forgetRemittance, next: showOutcome},
  );

  return (
    <SignatureStep
      step={2}
      buttons={[
        {
          label: formatMessage({id: 'electronicSignature.btn.sure'}),
          disabled: account.phase === 'loading',
          loading: isRemitting || isVerifying,
          onPress: hasRemitted ? verify : remit,
        },
      ]}
    >
      <TitledSection title={formatMessage({id: 'electronicSignature.info.Certification'})}>
        {hasRemitted ? (
          <RemittedAmount
            value={amount}
            onChange={setAmount}
            account={account.data ? [bankAccount, bankDeposit] : undefined}
          />
        ) : (
          <Loaded isSection of={account} empty={formatMessage({id: 'electronicSignature.get.fail'})}>
            {() => (
              <Cell customStyle={{margin: -12}}>
                <CellItem title={formatMessage({id: 'electronicSignature.bank.open_name'})} value={name} />
                <CellItem title={formatMessage({id: 'electronicSignature.bank.open'})} value={bankDeposit} />
                <CellItem
                  title={formatMessage({id: 'electronicSignature.bank.accont'})}
                  value={bankAccount}
                />
              </Cell>
            )}
          </Loaded>
        )}
      </TitledSection>
    </SignatureStep>
  );
}
