import {OTHER_LOGISTICS_COMPANY_KEY as OTHER} from '@/services/constants';
import type {LogisticsCompany} from '../routes';

/** The companies by their initial letter, and last the entry for any other. One without a letter isn't listed. */
export function groupsOf(companies: {name: string; sort?: string | null}[], otherName: string) {
  const groups = new Map<string, LogisticsCompany[]>();
  for (const {name, sort} of companies) {
    if (sort) groups.set(sort, [...(groups.get(sort) ?? []), {name}]);
  }
  const sorted = [...groups].sort(([one], [other]) => one.charCodeAt(0) - other.charCodeAt(0));
  return [
    ...sorted.map(([key, items]) => ({key, title: `# ${key}`, items})),
    {key: '--', title: `# ${otherName}`, items: [{name: OTHER, key: OTHER}]},
  ];
}
