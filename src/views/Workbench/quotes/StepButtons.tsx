import type {Decision} from '@/api/types/inquiry';
import {BottomBar} from '@/components/BottomBar';
import {usePageNavigation} from '@/services/navigation';
import type {ApiReply} from '@/services/request';
import {formatMessage, type TextId} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useIsUntouched} from '../document';
import type {DocumentParams} from '../documentParams';
import type {RejectableStep} from '../routes';

/** The step that is taken on the page of a request for quotation, or of a quotation. */
export type Step = {
  label: TextId;
  send: (decision: Decision) => Promise<ApiReply<unknown>>;
  success?: TextId;
  /** The button that turns the document down instead. */
  refusal?: TextId;
};

type Props = DocumentParams & {
  step: Step;
  /** The step can be taken as long as this stands where it was found. */
  document: {interiorState: number};
  /** Loads the document anew: after a refusal a colleague has been faster. */
  recheck: () => void;
  /** Leads to where a reason is given. */
  refuse?: () => void;
};

export function StepButtons({step, document, id, refresh, recheck, refuse}: Props) {
  const isUntouched = useIsUntouched(document);
  const {label, send, success, refusal} = step;
  const [pass, isSending] = useSave(() => send({id, state: 1}), {
    success: success && formatMessage({id: success}),
    tell: refresh,
    recheck,
    next: 'back',
  });
  if (!isUntouched) return null;
  return (
    <BottomBar
      buttons={[
        refusal &&
          refuse && {label: formatMessage({id: refusal}), plain: true, disabled: isSending, onPress: refuse},
        {label: formatMessage({id: label}), loading: isSending, onPress: pass},
      ]}
    />
  );
}

/** A step with a page of its own. Who turns the document down there comes back to the list of that code. */
export type DocumentStep = Step & {title: TextId; refusesAs?: RejectableStep};

export function DocumentStepButtons(props: Omit<Props, 'refuse'> & {step: DocumentStep}) {
  const navigation = usePageNavigation();
  const {step, id, refresh} = props;
  const {refusesAs: type} = step;
  const refuse = type && (() => navigation.navigate('AuditPage', {type, id, refresh}));
  return <StepButtons {...props} refuse={refuse} />;
}
