import type {ReactNode} from 'react';
import {BottomBar} from '@/components/BottomBar';
import {StepPage} from '@/components/StepPage';
import {formatMessage, type TextId} from '@/services/text';

const STEPS: TextId[] = [
  'eAccount.step.company',
  'eAccount.step.pictures',
  'eAccount.step.phone',
  'eAccount.step.account',
];

export type StepNumber = 0 | 1 | 2 | 3;

type Props = {
  title: TextId;
  /** Position of the step, as the e-account's record counts them. */
  step: StepNumber;
  isBusy: boolean;
  /** Missing while there is nothing to submit yet. */
  onSubmit?: () => void;
  children: ReactNode;
};

/** One of the four steps in which an enterprise opens its e-account. */
export const EAccountStep = ({title, step, isBusy, onSubmit, children}: Props) => (
  <StepPage
    title={formatMessage({id: title})}
    steps={STEPS.map(id => formatMessage({id}))}
    current={step}
    isBusy={isBusy}
    footer={
      onSubmit && (
        <BottomBar
          buttons={[{label: formatMessage({id: 'common.tijiao'}), loading: isBusy, onPress: onSubmit}]}
        />
      )
    }
  >
    {children}
  </StepPage>
);
