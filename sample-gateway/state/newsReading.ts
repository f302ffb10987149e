import {DELETED_NEWS} from '../data/news';
import {type Call, kept} from '../route';

/** What a member has read and collected, by the ids of the news, the last one first. */
type Reading = {read: number[]; collected: number[]};

const readings = kept(
  () => new Map<number, Reading>([[3001, {read: [], collected: [603, DELETED_NEWS, 601]}]]),
);

/** Of the member who calls; a visitor's is forgotten at once. */
export function readingOf(call: Call): Reading {
  const nothing: Reading = {read: [], collected: []};
  if (!call.member) return nothing;
  const known = readings(call).get(call.member.memberId) ?? nothing;
  readings(call).set(call.member.memberId, known);
  return known;
}

/** Puts an id first, or takes it out. */
export const withId = (ids: number[], id: number, isWanted = true) => [
  ...(isWanted ? [id] : []),
  ...ids.filter(other => other !== id),
];
