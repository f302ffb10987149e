/*
 * Binds the posts for manual settlement, with separate paths for members, the platform and scores.
 */
import {post} from '../endpoint';

export const postReportSettlementMemberManualSettlement = post('/report/settlement/memberManualSettlement');
export const postReportSettlementPlatformManualSettlement = post(
  '/report/settlement/platformManualSettlement',
);
export const postReportSettlementScoreManualSettlement = post('/report/settlement/scoreManualSettlement');
