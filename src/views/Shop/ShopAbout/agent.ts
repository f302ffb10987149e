import {actionOn, formatMessage, type TextId} from '@/services/text';

/** How the user's own application at a channel stands, where it is not simply open. */
const UNDER_REVIEW = [0, 1];
const REJECTED = 2;
const APPROVED = 3;

const TEXTS = 'shopView.about.showMemberApplyState';

export const agentCaption = (outerStatus?: number | string) =>
  actionOn(
    Number(outerStatus) === APPROVED ? `${TEXTS}.hadBe` : `${TEXTS}.be`,
    formatMessage({id: `${TEXTS}.text.2`}),
  );

/** The small label above the button. */
export function agentNote(outerStatus?: number | string | null): {text: TextId; color: string} | undefined {
  if (outerStatus === undefined || outerStatus === null || outerStatus === '') return undefined;
  if (UNDER_REVIEW.includes(Number(outerStatus)))
    return {text: 'shopView.about.showStateTag.1', color: '#3877FF'};
  if (Number(outerStatus) === REJECTED) return {text: 'shopView.about.showStateTag.2', color: '#D32F2F'};
  return undefined;
}
