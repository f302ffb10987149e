import {Page} from '@/components/Page';
import {ScrollTabs} from '@/components/ScrollTabs';
import type {PageProps} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import type {MembershipParams} from '../routes';
import type {HistoryKind} from './histories';
import {MemberHistoryList} from './MemberHistoryList';

type Code = 'ActiveRecord' | 'EquityRecord';

/** What a membership has recorded: the activity points, or the rights got and used. */
const PAGES: Record<Code, {title: TextId; tabs: {kind: HistoryKind; text?: TextId}[]}> = {
  ActiveRecord: {title: 'member.hq_jl.hyf', tabs: [{kind: 'activity'}]},
  EquityRecord: {
    title: 'member.jl.qy',
    tabs: [
      {kind: 'gained', text: 'member.btn.get'},
      {kind: 'spent', text: 'member.btn.use'},
    ],
  },
};

export default function Records({route: {name, params}}: PageProps<MembershipParams, Code>) {
  const {title, tabs} = PAGES[name];
  const list = (kind: HistoryKind) => <MemberHistoryList {...params} kind={kind} />;
  return (
    <Page title={formatMessage({id: title})}>
      {tabs.length > 1 ? (
        <ScrollTabs>
          {tabs.map(({kind, text}) => (
            <ScrollTabs.TabPane key={kind} tab={text ? formatMessage({id: text}) : ''}>
              {list(kind)}
            </ScrollTabs.TabPane>
          ))}
        </ScrollTabs>
      ) : (
        list(tabs[0].kind)
      )}
    </Page>
  );
}
