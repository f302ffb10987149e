import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {AppButton} from '@/components/AppButton';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {applicationToGoOn} from '@/services/remittance';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {PASSED, REFUSED} from '../codes';
import {SignatureStep} from '../SignatureStep';
import {useSignatureEnd} from '../useSignatureEnd';

const OUTCOMES = {
  [PASSED]: {
    title: 'electronicSignature.Certification.success',
    icon: 'checkcircle',
    color: science.colors.primary,
  },
  [REFUSED]: {
    title: 'electronicSignature.Application.no_pass',
    icon: 'closecircle',
    color: science.colors.fault,
  },
} as const;
const UNDER_WAY = {
  title: 'electronicSignature.Certification.Applicationing',
  icon: 'clockcircleo',
  color: science.colors.secondary,
} as const;

/** What has come of the application so far. */
export default function Authenticationstatus() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {leave} = useSignatureEnd();
  const memberId = useStores().userStore.userInfo?.memberId;
  const application = useLoaded(
    async () => {
      const {data, ...reply} = await PublicApi.getOrderMobileSignatureAuthGet();
      const unfinished = await applicationToGoOn(memberId);
      return {...reply, data: data && {...data, unfinished}};
    },
    [memberId],
    {refreshOnReturn: true},
  );
  return (
    <SignatureStep step={application.data?.step ?? 1}>
      <Loaded of={application}>
        {({state, unfinished}) => {
          const outcome = OUTCOMES[state as keyof typeof OUTCOMES];
          const {title, icon, color} = outcome ?? UNDER_WAY;
          return (
            <View style={styles.card}>
              <Icons name={icon} size={64} color={color} />
              <Text accessibilityRole="header" style={styles.title}>
                {formatMessage({id: title})}
              </Text>
              {!outcome && unfinished && (
                <AppButton
                  block
                  type="primary"
                  onPress={() =>
                    navigation.navigate('Certification', {signatureAuthLogId: unfinished, hasRemitted: true})
                  }
                >
                  {formatMessage({id: 'electronicSignature.remit.enter'})}
                </AppButton>
              )}
              <AppButton block onPress={leave}>
                {formatMessage({id: 'electronicSignature.btn.back'})}
              </AppButton>
            </View>
          );
        }}
      </Loaded>
    </SignatureStep>
  );
}

const createStyles = ({card, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      ...card,
      alignItems: 'center',
      gap: margins['margin-m'],
      margin: margins['margin-xs'],
      padding: paddings['padding-l'],
    },
    title: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: fonts.black1},
  });
