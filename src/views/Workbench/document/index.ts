export {DocumentHead, DocumentPage, type DocumentView} from './DocumentPage';
export {Enclosures, GoodsLines, GoodsSection} from './GoodsSection';
export {type Section, type SectionRow, Sections, timeText} from './Sections';
export {orderWays, quotationWays, requestWays, StatusTabs} from './StatusTabs';
export {badgeIn, type DocumentState, recordBadgeIn, type StateTable, stateIn} from './states';
export {useIsUntouched} from './useIsUntouched';
