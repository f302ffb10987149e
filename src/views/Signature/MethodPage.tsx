import {useEffect, useRef, useState} from 'react';
import {AppState} from 'react-native';
import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import {outside} from '@/platform/outside';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {CODE_SUCCESS, refusalOf} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useSubmit} from '@/services/useSubmit';
import {PASSED} from './codes';
import {faceAddress} from './faceAddress';
import type {SignatureParams} from './routes';
import {SignatureStep} from './SignatureStep';
import {TitledSection} from './TitledSection';
import {useSignatureEnd} from './useSignatureEnd';
import {Verification} from './Verification';

type Codes = 'Authentication' | 'PersonApplicationAuth';

const METHODS_OF = {
  Authentication: ['alipay', 'toPublic'],
  PersonApplicationAuth: ['phone', 'alipay'],
} as const;

/** How the applicant proves who he is. Companies and persons have a choice of their own. */
export default function MethodPage({route}: PageProps<SignatureParams, Codes>) {
  const navigation = usePageNavigation();
  const {signatureAuthLogId} = route.params;
  const Mobile = 'Mobile' in route.params ? route.params.Mobile : '';
  const methods = METHODS_OF[route.name];
  const {showOutcome} = useSignatureEnd();
  const hasShownFace = useRef(false);
  const [method, setMethod] = useState<(typeof methods)[number]>(methods[0]);

  async function showFace() {
    const reply = await PublicApi.postOrderMobileSignatureAuthFaceVerify({signatureAuthLogId});
    const authUrl = reply.code === CODE_SUCCESS && reply.data?.authUrl;
    if (!authUrl) return {...reply, code: 0, message: refusalOf(reply)};
    return () => {
      hasShownFace.current = true;
      return outside.openInAppBrowser(faceAddress(authUrl)).catch(error => void Toast.show(String(error)));
    };
  }

  // The face is looked at outside of the app, which hears of the outcome only when it asks.
  const [askOutcome] = useSubmit(async () => {
    const {code, data} = await PublicApi.getOrderSignatureAuthAuthState();
    if (code === CODE_SUCCESS && data?.state === PASSED) return showOutcome;
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active' && hasShownFace.current) askOutcome();
    });
    return () => subscription.remove();
  }, [askOutcome]);

  const [goOn, isSending] = useSave(
    async () => {
      if (method === 'alipay') return showFace();
      if (method === 'phone')
        return PublicApi.postOrderMobileSignatureAuthMobileVerify({signatureAuthLogId, mobileNo: Mobile});
      navigation.navigate('Certification', {signatureAuthLogId});
    },
    {
      looksUp: true,
      next: () => navigation.navigate('PersonPhoneVerify', {signatureAuthLogId, Mobile}),
    },
  );

  return (
    <SignatureStep
      step={1}
      buttons={[
        {
          plain: true,
          label: formatMessage({id: 'electronicSignature.btn.Previous'}),
          onPress: navigation.goBack,
        },
        {label: formatMessage({id: 'electronicSignature.btn.next'}), loading: isSending, onPress: goOn},
      ]}
    >
      <TitledSection title={formatMessage({id: 'electronicSignature.sel.Certification_way'})}>
        <Verification methods={methods} value={method} onSelect={setMethod} />
      </TitledSection>
    </SignatureStep>
  );
}
