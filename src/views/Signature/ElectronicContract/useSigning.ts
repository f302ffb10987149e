import {useEffect, useRef} from 'react';
import {PublicApi} from '@/api';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {usePageNavigation, useReplacePage} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useStores} from '@/stores';
import type {SignatureParams} from '../routes';

const SIGNED = 4;
/** The signature service takes a while: so many questions, so many milliseconds apart. */
const QUESTIONS = 10;
const PAUSE = 3000;

const refusal = (message?: string) => ({
  code: 0,
  message: message || formatMessage({id: 'electronic.error-tips'}),
  data: undefined as never,
});

/** What the gateway has said of each signature, by its record: who comes back to one only has to confirm it. */
const signed = new Map<number, string>();

/** Signs the contract that the page shows. A settlement whose page was left is signed anew: nothing more comes of it. */
export function useSigning(contract: SignatureParams['ElectronicContract']) {
  const {path, contractName = '', contractTemplateId = 0, orderId, mode} = contract;
  const {confirmOrderStore} = useStores();
  const navigation = usePageNavigation();
  const replace = useReplacePage();
  const isThere = useRef(true);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);

  /** The address of the signed contract. */
  async function signedContract(signatureLogId: number): Promise<string | undefined> {
    for (let question = 0; question < QUESTIONS; question++) {
      if (question) await new Promise(resolve => setTimeout(resolve, PAUSE));
      if (!isThere.current) return undefined;
      const {code, data} = await PublicApi.getOrderMobileContractSignOrderSettleSignDetail({signatureLogId});
      if (code !== CODE_SUCCESS) return undefined;
      if (data?.state === SIGNED) return data.contractUrl;
    }
    return undefined;
  }

  /** For the order in preparation, which is paid next. */
  const signSettlement = useSave(
    async () => {
      const {code, message, data} = await PublicApi.postOrderMobileContractSignSettlementOneStepSign({
        contractTemplateId: Number(confirmOrderStore.orderInfo.contractTemplateId) || 0,
        contractName,
        contractUrl: path,
      });
      if (code !== CODE_SUCCESS) return refusal(message);
      const {signatureLogId} = data;
      const electronicContractUrl = await signedContract(signatureLogId);
      if (!isThere.current) return;
      if (electronicContractUrl === undefined) return refusal();
      return {code, message, data: {signatureLogId, electronicContractUrl}};
    },
    {
      next(signature) {
        confirmOrderStore.setOrderInfo(signature);
        replace('PayOrder');
      },
    },
  );

  async function signAndConfirm() {
    if (!signed.has(contractTemplateId)) {
      const signature = {signatureLogId: contractTemplateId};
      const {code, message} = await PublicApi.postOrderMobileContractSignProcurementSign(signature);
      if (code !== CODE_SUCCESS) return refusal(message);
      signed.set(contractTemplateId, message);
    }
    const confirmed = await PublicApi.postOrderMobileElectronicContractsAffirm({id: Number(orderId)});
    if (confirmed.code !== CODE_SUCCESS) return refusal(confirmed.message);
    return {...confirmed, message: signed.get(contractTemplateId) ?? ''};
  }

  /** For an order that waits for it in the workbench. */
  const signProcurement = useSave(() => LoadingOverlay.during(signAndConfirm()), {
    success: message => message || formatMessage({id: 'common.saved'}),
    next: () => navigation.popTo('WaitConfirmElectronicContracts', {reload: {}}),
  });

  return mode === 'sign' ? signProcurement : signSettlement;
}
