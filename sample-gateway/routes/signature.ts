import {kept, memberGet, memberPost, Refusal} from '../route';

/** Contracts that are being signed, by their signature record: how often somebody has asked for the outcome. */
const signings = kept(() => new Map<number, {url: string; questions: number}>());

const FIRST_RECORD = 9601;
/** The signature service needs this many questions. */
const SIGNED_AT = 2;
const UNDER_WAY = 2;
const SIGNED = 4;

export const signatureRoutes = [
  memberPost(
    '/order/mobile/contract/sign/settlement/one/step/sign',
    {contractTemplateId: 'id', contractName: 'text?', contractUrl: 'text'},
    ({contractUrl}, call) => {
      const signatureLogId = FIRST_RECORD + signings(call).size;
      signings(call).set(signatureLogId, {url: contractUrl, questions: 0});
      return {signatureLogId};
    },
  ),
  memberGet(
    '/order/mobile/contract/sign/order/settle/sign/detail',
    {signatureLogId: 'id'},
    ({signatureLogId}, call) => {
      const signing = signings(call).get(signatureLogId);
      if (!signing) throw new Refusal('签署记录不存在');
      signing.questions++;
      return {state: signing.questions < SIGNED_AT ? UNDER_WAY : SIGNED, contractUrl: signing.url};
    },
  ),
  memberPost('/order/mobile/contract/sign/procurement/sign', {signatureLogId: 'id'}, () => undefined),
];
