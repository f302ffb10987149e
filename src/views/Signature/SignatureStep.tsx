import type {ReactNode} from 'react';
import {BottomBar, type BottomButton} from '@/components/BottomBar';
import {StepPage} from '@/components/StepPage';
import {formatMessage, type TextId} from '@/services/text';

const STEPS: TextId[] = [
  'electronicSignature.info.write',
  'electronicSignature.Certification.way',
  'electronicSignature.Certification.start',
  'electronicSignature.Certification.Certification',
];

type Props = {
  /** Position of the step. */
  step: number;
  buttons?: BottomButton[];
  children: ReactNode;
};

/** One step on the way to an electronic signature. */
export const SignatureStep = ({step, buttons = [], children}: Props) => (
  <StepPage
    title={formatMessage({id: 'electronicSignature.Electronic_signature.Application'})}
    steps={STEPS.map(id => formatMessage({id}))}
    current={step}
    footer={<BottomBar buttons={buttons} />}
  >
    {children}
  </StepPage>
);
