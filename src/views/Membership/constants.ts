import type {BadgeColor} from '@/components/Badge';
import {ThemeColor} from '@/components/kit';
import {science} from '@/components/theme';

/** Where a membership stands in its review. */
export const OUTER_STATUS_TO_BE_SUBMIT = 0;
export const OUTER_STATUS_UNREVIEWED = 1;
export const OUTER_STATUS_AUDIT_FAILED = 2;
export const OUTER_STATUS_AUDIT_SUCCESS = 3;

export const OUTER_STATUS_BADGE_MAP: Record<number, BadgeColor | undefined> = {
  [OUTER_STATUS_TO_BE_SUBMIT]: 'yellow',
  [OUTER_STATUS_UNREVIEWED]: 'blue',
  [OUTER_STATUS_AUDIT_FAILED]: 'red',
  [OUTER_STATUS_AUDIT_SUCCESS]: 'green',
};

export const MEMBER_STATUS_NORMAL = 1;
export const MEMBER_STATUS_FROZEN = 2;

export const MEMBER_STATUS_TEXT_COLOR_MAP: Record<number, string | undefined> = {
  [MEMBER_STATUS_NORMAL]: science.fonts.black2,
  [MEMBER_STATUS_FROZEN]: ThemeColor.red[5],
};

/** Whose level a member has. */
export const LEVEL_TYPE_PLATFORM = 1;
export const LEVEL_TYPE_MERCHANT = 2;
export const LEVEL_TYPE_CHANNEL = 3;
