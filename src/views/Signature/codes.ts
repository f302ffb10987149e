import type {TextId} from '@/services/text';

type Texts = Record<number, TextId | undefined>;

export const PASSED = 4;
export const REFUSED = 3;

/** Texts of an application's `state`. */
export const STATES: Texts = {
  1: 'electronicSignature.Application.not',
  2: 'electronicSignature.Application.ing',
  [REFUSED]: 'electronicSignature.Application.no_pass',
  [PASSED]: 'electronicSignature.Application.pass',
};

/** Who was certified. */
export const AUTH_TYPES: Texts = {
  1: 'electronicSignature.Certification.legal_person',
  2: 'electronicSignature.Certification.Manager',
  3: 'electronicSignature.Certification.personal',
};

/** How it was proved. */
export const VERIFY_TYPES: Texts = {
  1: 'electronicSignature.verify.Public',
  2: 'electronicSignature.verify.legal_person',
  3: 'electronicSignature.verify.phone',
  4: 'electronicSignature.verify.Alipay',
};

export const MEMBER_TYPES: Texts = {
  1: 'electronicSignature.member.enterprise',
  2: 'electronicSignature.member.Business',
  3: 'electronicSignature.member.channel',
  4: 'electronicSignature.member.Channel_personal',
};
