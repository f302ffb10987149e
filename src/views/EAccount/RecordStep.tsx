import type {ReactNode} from 'react';
import {PublicApi} from '@/api';
import type {EAccountMemberInfo} from '@/api/types/account';
import {Loaded} from '@/components/Loaded';
import type {TextId} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {EAccountStep, type StepNumber} from './EAccountStep';

type Props = {
  title: TextId;
  step: StepNumber;
  /** The step's form, which begins with what is on record. */
  children: (record: Partial<EAccountMemberInfo>) => ReactNode;
};

/** A step that needs the e-account's record first: a form without it would overwrite it with nothing. */
export function RecordStep({title, step, children}: Props) {
  const record = useLoaded(() => PublicApi.postPayAllInPayGetMemberInfo(), []);
  if (record.data || record.phase === 'ready') return children(record.data ?? {});
  return (
    <EAccountStep title={title} step={step} isBusy={false}>
      <Loaded of={record}>{() => null}</Loaded>
    </EAccountStep>
  );
}
