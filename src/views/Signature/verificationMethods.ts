import {designColors} from '@/components/kit';
import type {TextId} from '@/services/text';

export type MethodKey = 'alipay' | 'toPublic' | 'phone';

type Method = {
  /** One short word, shown large. */
  type: TextId;
  name: TextId;
  summary: TextId;
  color: string;
};

/** The ways to prove who applies. */
export const METHODS: Record<MethodKey, Method> = {
  alipay: {
    type: 'electronicSignature.Alipay._',
    name: 'electronicSignature.Alipay.Certification',
    summary: 'electronicSignature.Alipay.Certification_Certification',
    color: designColors.DESIGN_BLUE,
  },
  toPublic: {
    type: 'electronicSignature.Public._',
    name: 'electronicSignature.Public.remit',
    summary: 'electronicSignature.Public.remit_remit',
    color: designColors.DESIGN_GREEN,
  },
  phone: {
    type: 'electronicSignature.phone.num',
    name: 'electronicSignature.phone.Certification',
    summary: 'electronicSignature.phone.Certification_Certification',
    color: designColors.DESIGN_GREEN,
  },
};
