import {StyleSheet, View} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {Header} from '@/components/Header';
import {PdfDocument} from '@/components/PdfDocument';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import type {SignatureParams} from '../routes';
import {useSigning} from './useSigning';

const BUTTONS: Record<NonNullable<SignatureParams['ElectronicContract']['mode']>, TextId> = {
  edit: 'electronic.detail',
  sign: 'electronic.determine',
};

/** Shows a contract, and lets the buyer sign it where it waits for him. */
export default function ElectronicContract({route}: PageProps<SignatureParams, 'ElectronicContract'>) {
  const styles = useStyles(createStyles);
  const {path, contractName, mode} = route.params;
  const [sign, isSigning] = useSigning(route.params);
  const title = formatMessage({id: 'electronic.detail'});
  const button = mode && BUTTONS[mode];
  return (
    <View style={styles.page}>
      <Header statusBar title={title} />
      <PdfDocument url={path} title={contractName || title} />
      {button && (
        <BottomBar buttons={[{label: formatMessage({id: button}), loading: isSigning, onPress: sign}]} />
      )}
    </View>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({page: {flex: 1, backgroundColor: colors.background}});
