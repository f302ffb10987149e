import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {Cell, CellItem} from '@/components/Cell';
import {PayWayIcon} from '@/components/Payment';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import type {SignatureParams} from '../routes';
import {SignatureStep} from '../SignatureStep';
import {TitledSection} from '../TitledSection';
import {useSignatureEnd} from '../useSignatureEnd';

/** A manager has the legal representative sign his authority: the notice goes out from here. */
export default function ManagerAuth({route: {params}}: PageProps<SignatureParams, 'ManagerAuth'>) {
  const styles = useStyles(createStyles);
  const {showOutcome} = useSignatureEnd();
  const [send, isSending] = useSave(() => PublicApi.postOrderMobileSignatureAuthAgentAuth(params), {
    next: showOutcome,
  });
  return (
    <SignatureStep
      step={1}
      buttons={[
        {
          label: formatMessage({id: 'electronicSignature.Sign_notice.send'}),
          loading: isSending,
          onPress: send,
        },
      ]}
    >
      <TitledSection title={formatMessage({id: 'electronicSignature.sel.Certification_way'})}>
        <View style={styles.way}>
          <PayWayIcon mark="alipay" size={72} />
        </View>
      </TitledSection>
      <TitledSection title={formatMessage({id: 'electronicSignature.Contact_information.legal_person'})}>
        <Cell customStyle={styles.rows}>
          <CellItem title={formatMessage({id: 'electronicSignature.address.ple_'})} value="+86" />
          <CellItem
            title={formatMessage({id: 'electronicSignature.phone.num'})}
            value={params.legalRepMobile || formatMessage({id: 'electronicSignature.phone.ple_num'})}
          />
        </Cell>
        <Text style={styles.hint}>{formatMessage({id: 'electronicSignature.remark.sign_to'})}</Text>
        <Text style={styles.hint}>{formatMessage({id: 'electronicSignature.remark.sign_success'})}</Text>
      </TitledSection>
    </SignatureStep>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    way: {alignItems: 'center', padding: paddings['padding-l'], borderRadius: 8, backgroundColor: '#F3F9FF'},
    rows: {marginTop: -margins['margin-s'], marginHorizontal: -margins['margin-s']},
    hint: {marginTop: margins['margin-xs'], fontSize: 12, lineHeight: 18, color: fonts.black3},
  });
