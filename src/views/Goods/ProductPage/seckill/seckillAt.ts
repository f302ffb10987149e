import type {SeckillStatus} from '../useMarketingCampaign';

export type SeckillTimes = {
  /** The window of one day; it comes back every day until the activity ends. */
  startTime?: number | null;
  endTime?: number | null;
  activityEndTime?: number | null;
};

export type SeckillState = {
  status: SeckillStatus;
  /** When the window opens, or has opened; 0 while nothing is known. */
  start: number;
  /** When the state changes next; 0 for never. */
  until: number;
};

const nextDay = (moment: number) => {
  const date = new Date(moment);
  return date.setDate(date.getDate() + 1);
};

/** How a flash sale stands at a moment. */
export function seckillAt(now: number, {startTime, endTime, activityEndTime}: SeckillTimes): SeckillState {
  if (!startTime || !endTime || !activityEndTime) return {status: 'wait', start: 0, until: 0};
  if (startTime > activityEndTime || now > activityEndTime)
    return {status: 'end', start: startTime, until: 0};
  if (now < startTime) return {status: 'wait', start: startTime, until: startTime};
  if (now <= endTime) {
    return {status: 'active', start: startTime, until: Math.min(endTime, activityEndTime)};
  }
  return seckillAt(now, {startTime: nextDay(startTime), endTime: nextDay(endTime), activityEndTime});
}
