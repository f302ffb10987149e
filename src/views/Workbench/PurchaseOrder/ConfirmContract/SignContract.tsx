import {useState} from 'react';
import type {PurchaseOrder} from '@/api/types/order';
import {BottomBar} from '@/components/BottomBar';
import {Toast} from '@/components/kit';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useIsUntouched} from '../../document';
import {ApplyPrompt} from './ApplyPrompt';
import {Consent} from './Consent';
import {useSigner} from './useSigner';

const TEXTS = 'workbench.purchaseOrder.common.auditDetail';

/** The buyer agrees to the contract, then signs it. For both he needs a certification. */
export function SignContract({order}: {order: PurchaseOrder}) {
  const navigation = usePageNavigation();
  const {certification, check, isChecking, isAsked, setIsAsked} = useSigner();
  const [agrees, setAgrees] = useState(false);
  const isUntouched = useIsUntouched(order);
  const {id, electronicContractUrl: path, electronicContractName, signatureLogId} = order;

  function sign() {
    if (!path) {
      Toast.show(formatMessage({id: `${TEXTS}.show.4`}));
      setIsAsked(true);
    } else if (certification !== 'given' && certification !== 'refused') {
      check();
    } else if (agrees && certification === 'given') {
      navigation.navigate('ElectronicContract', {
        orderId: id,
        path,
        contractName: electronicContractName,
        contractTemplateId: signatureLogId,
        mode: 'sign',
      });
    } else Toast.show(formatMessage({id: `${TEXTS}.show.5`}));
  }

  // Signed by now, it is not signed once more.
  if (!isUntouched) return null;
  return (
    <>
      {(certification === 'given' || certification === 'refused') && (
        <Consent order={order} isRefused={certification === 'refused'} agrees={agrees} onChange={setAgrees} />
      )}
      <BottomBar
        buttons={[
          {label: formatMessage({id: `${TEXTS}.tab.1.button.4`}), loading: isChecking, onPress: sign},
        ]}
      />
      <ApplyPrompt visible={isAsked} onClose={() => setIsAsked(false)} />
    </>
  );
}
