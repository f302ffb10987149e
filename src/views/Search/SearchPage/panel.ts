import type {Given} from '@/services/route';
import type {Keyword} from '@/services/useSearch';
import type {SearchParams} from '../routes';

/** What the page tells its two panels, goods and shops. */
export type PanelProps = {
  keyword: Keyword;
  /** What the page was opened for. */
  wanted: Omit<Given<SearchParams['SearchPage']>, 'type'>;
  onSearch: (keyword: string) => void;
  isShown?: boolean;
};
