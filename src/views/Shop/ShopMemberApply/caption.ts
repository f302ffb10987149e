import {STANDING} from '@/components/Membership';
import {actionOn, formatMessage, type TextId} from '@/services/text';

const TEXTS = 'shopView.about.apply.showMemberApplyState';

/** What stands behind an application that has not led to membership. */
const NOTES: Record<number, TextId | undefined> = {
  [STANDING.underReview]: `${TEXTS}.status.1`,
  [STANDING.rejected]: `${TEXTS}.status.2`,
};

/** The apply button's caption: what one becomes, or has become, and how an application stands. */
export function applyCaption(status: number | string | undefined, isForAgents: boolean): string {
  const standing = Number(status ?? STANDING.none);
  const role = formatMessage({id: isForAgents ? `${TEXTS}.text.2` : `${TEXTS}.text.1`});
  const note = NOTES[standing];
  const caption = actionOn(standing === STANDING.member ? `${TEXTS}.hadBe` : `${TEXTS}.be`, role);
  return caption + (note ? formatMessage({id: note}) : '');
}
