import {StyleSheet, Text, View} from 'react-native';
import type {PurchaseOrder} from '@/api/types/order';
import {Icons, Toast} from '@/components/kit';
import {Switch} from '@/components/Switch';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useCertification} from '@/services/useCertification';

type Props = {
  order: PurchaseOrder;
  /** The member's certification was refused, so he can't agree. */
  isRefused: boolean;
  agrees: boolean;
  onChange: (agrees: boolean) => void;
};

/** Whether the buyer agrees to the contract, whose name opens it to read. */
export function Consent({order, isRefused, agrees, onChange}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {certify} = useCertification();
  const {electronicContractUrl: path, electronicContractName: contractName, signatureLogId} = order;
  const question = formatMessage({id: 'workbench.shifoutongyiqian'});
  return (
    <View style={styles.consent}>
      <View style={styles.texts}>
        <View style={styles.question}>
          <Text style={styles.label}>{question}</Text>
          <Icons
            name="questioncircleo"
            size={16}
            color={science.fonts.black3}
            accessibilityLabel={formatMessage({id: 'common.tishi'})}
            onPress={() => Toast.show(formatMessage({id: 'workbench.qianshudianzihe'}))}
          />
        </View>
        {isRefused ? (
          <>
            <Text style={styles.refusal}>
              {formatMessage({
                id: 'workbench.purchaseOrder.common.auditDetail.generateContractPdfUrl.content.2',
              })}
            </Text>
            <Text accessibilityRole="link" onPress={certify} style={styles.link}>
              {formatMessage({id: 'workbench.dianziqianzizhang'})}
            </Text>
          </>
        ) : (
          path && (
            <Text
              accessibilityRole="link"
              onPress={() =>
                navigation.navigate('ElectronicContract', {
                  path,
                  contractName,
                  contractTemplateId: signatureLogId,
                })
              }
              style={styles.link}
            >
              {`《${contractName ?? ''}》`}
            </Text>
          )
        )}
      </View>
      <View>
        <Switch accessibilityLabel={question} checked={agrees} disabled={isRefused} onChange={onChange} />
      </View>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    consent: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-m'],
      paddingHorizontal: paddings['padding-m'],
      paddingVertical: paddings['padding-s'],
      borderTopWidth: 1,
      borderTopColor: colors.border,
      backgroundColor: colors.card,
    },
    texts: {flex: 1, gap: margins['margin-xxs']},
    question: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs']},
    label: {flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: fonts.black1},
    link: {paddingVertical: paddings['padding-xxs'], fontSize: 14, color: colors.primary},
    refusal: {fontSize: 12, lineHeight: 18, color: colors.fault},
  });
