import {useEffect, useRef} from 'react';
import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import {usePageNavigation, useReplacePage} from '@/services/navigation';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSubmit} from '@/services/useSubmit';
import {useStores} from '@/stores';
import type {SignatureParams} from '../routes';

const SIGNED = 4;
/** The signature service takes a while: so many questions, so many milliseconds apart. */
const QUESTIONS = 10;
const PAUSE = 3000;

const refuse = (message?: string) => Toast.show(message || formatMessage({id: 'electronic.error-tips'}));

/** Signs the contract that the page shows. Once the buyer has left the page, nothing more comes of it. */
export function useSigning(contract: SignatureParams['ElectronicContract']) {
  const {path, contractName = '', contractTemplateId = 0, orderId, mode} = contract;
  const {confirmOrderStore} = useStores();
  const navigation = usePageNavigation();
  const replace = useReplacePage();
  const isThere = useRef(true);
  const signed = useRef<ApiReply<unknown>>(undefined);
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
  async function signSettlement() {
    const {code, message, data} = await PublicApi.postOrderMobileContractSignSettlementOneStepSign({
      contractTemplateId: Number(confirmOrderStore.orderInfo.contractTemplateId) || 0,
      contractName,
      contractUrl: path,
    });
    if (code !== CODE_SUCCESS) return refuse(message);
    const {signatureLogId} = data;
    const electronicContractUrl = await signedContract(signatureLogId);
    if (!isThere.current) return;
    if (electronicContractUrl === undefined) return refuse();
    confirmOrderStore.setOrderInfo({signatureLogId, electronicContractUrl});
    replace('PayOrder');
  }

  /** For an order that waits for it in the workbench. Signed once, a contract only has to be confirmed. */
  async function signProcurement() {
    signed.current ??= await PublicApi.postOrderMobileContractSignProcurementSign({
      signatureLogId: contractTemplateId,
    });
    const {code, message} = signed.current;
    if (code !== CODE_SUCCESS) {
      signed.current = undefined;
      return refuse(message);
    }
    const confirmed = await PublicApi.postOrderMobileElectronicContractsAffirm({id: Number(orderId)});
    if (!isThere.current) return;
    if (confirmed.code !== CODE_SUCCESS) return refuse(confirmed.message);
    navigation.popTo('WaitConfirmElectronicContracts', {reload: {}});
    if (message) Toast.show(message);
  }

  return useSubmit(async () => {
    await (mode === 'sign' ? signProcurement() : signSettlement());
  });
}
