import {RecordList} from '../../quotes/RecordList';
import {LISTS} from './lists';

type Props = {route: {name: keyof typeof LISTS; params: {keyword?: string; PAGE?: string}}};

/** The member's requests for quotation, or the quotations that he has got. */
export default function InquiryList({route: {name, params}}: Props) {
  const {list, tabs} = LISTS[name];
  return <RecordList list={list} tab={tabs[params.PAGE ?? '']} keyword={params.keyword} />;
}
