import {BottomBar} from '@/components/BottomBar';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {Page} from '@/components/Page';
import type {PageProps} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import type {SignatureParams} from '../routes';
import {PdfDocument} from './PdfDocument';
import {useSigning} from './useSigning';

const BUTTONS: Record<NonNullable<SignatureParams['ElectronicContract']['mode']>, TextId> = {
  edit: 'electronic.detail',
  sign: 'electronic.determine',
};

/** Shows a contract, and lets the buyer sign it where it waits for him. */
export default function ElectronicContract({route}: PageProps<SignatureParams, 'ElectronicContract'>) {
  const {path, contractName, mode} = route.params;
  const [sign, isSigning] = useSigning(route.params);
  const title = formatMessage({id: 'electronic.detail'});
  const button = mode && BUTTONS[mode];
  return (
    <Page isWhite title={title}>
      <PdfDocument url={path} title={contractName || title} />
      {button && (
        <BottomBar buttons={[{label: formatMessage({id: button}), loading: isSigning, onPress: sign}]} />
      )}
      <LoadingOverlay />
    </Page>
  );
}
