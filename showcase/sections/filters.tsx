import {useState} from 'react';
import {Text, View} from 'react-native';
import {FilteredList, type ListQuery} from '@/components/FilteredList';
import {type DateRange, FilterModal, periodOptions} from '@/components/FilterModal';
import {Header} from '@/components/Header';
import {Icons} from '@/components/kit';
import {CardTitle, Worklist, type WorklistSettings} from '@/components/Worklist';
import {Example} from '../Example';

export const title = '筛选';

const outer = ['全部', '待提交', '待确认', '已接受', '不接受'].map((name, status) => ({name, status}));
const inner = ['全部', '待审核', '审核通过', '审核不通过'].map((name, status) => ({name, status}));

function StatusPage() {
  const [isOpen, setIsOpen] = useState(true);
  const [chosen, setChosen] = useState('');
  return (
    <View style={{height: 560}}>
      <FilterModal.Status
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        outerStatus={outer}
        innerStatus={inner}
        onConfirm={(outerStatus, innerStatus, range: DateRange | []) => {
          setChosen(JSON.stringify([outerStatus, innerStatus, range]));
          setIsOpen(false);
        }}
        renderHeaderComponent={
          <Header
            title="报价单查询"
            extraText={<Icons name="filter" accessibilityLabel="筛选" onPress={() => setIsOpen(!isOpen)} />}
          />
        }
      />
      <Text style={{padding: 16}}>{chosen || '列表'}</Text>
    </View>
  );
}

const STATES = ['待支付', '待发货', '待收货'];
const documents = STATES.flatMap((state, place) =>
  [1, 2, 3].map(number => ({id: 7000 + place * 10 + number, state})),
);
type Shown = (typeof documents)[number];

const askFor = (wanted?: string) => async (query: ListQuery) => ({
  code: 1000,
  message: '',
  data: documents.filter(
    ({id, state}) =>
      String(id).includes(query.keyword) &&
      [wanted, query.chosen.state].every(asked => !asked || asked === state),
  ),
});

const card = ({id, state}: Shown) => (
  <Text style={{padding: 16, borderRadius: 8, backgroundColor: '#FFFFFF'}}>{`单据 ${id}：${state}`}</Text>
);

function RecordsPage() {
  return (
    <View style={{height: 560}}>
      <FilteredList
        title="单据查询"
        searchHint="单据编号"
        tabs={[
          {key: 'all', title: '全部', ask: askFor()},
          ...STATES.map(state => ({key: state, title: state, ask: askFor(state)})),
        ]}
        groups={[
          {key: 'period', title: '按时间', options: periodOptions()},
          {key: 'state', title: '状态', options: STATES.map(name => ({name, value: name})), isFolded: true},
        ]}
        row={card}
      />
    </View>
  );
}

const LISTS = [
  'WaitAddedOrder',
  'WaitAuditOrderOne',
  'WaitAuditOrderTwo',
  'WaitFiledOrder',
  'WaitConfirmElectronicContracts',
  'WaitPayOrder',
  'WaitAddedPurchaseOrder',
  'WaitComfirmCollectOrder',
  'WaitArchiveOrder',
] as const;

const opens = ({id}: Shown, refresh: () => void) =>
  ({name: 'WaitAuditOrderOneDetail', params: {id, refresh}}) as const;

const waiting: WorklistSettings<Shown> = {
  code: 'WaitAuditOrderOne',
  title: 'workbench.WaitAuditOrderOne',
  siblings: LISTS.map(path => ({path, name: `workbench.${path}` as const})),
  searchHint: 'workbench.xunjiadanhao/',
  ask: (current, keyword) => askFor()({current, keyword, chosen: {}}),
  card: ({id}) => <CardTitle>{`单据 ${id}`}</CardTitle>,
  badge: ({state}) => ({color: 'orange', text: state}),
  opens,
  buttons: [
    {
      label: 'workbench.shanchu',
      question: 'workbench.shanchushujuhou',
      when: ({state}) => state === STATES[0],
      send: async () => ({code: 4004, message: '单据已被同事处理', data: null}),
    },
    {label: 'workbench.shenhe', isMain: true, opens},
  ],
};

export default function Filters() {
  return (
    <>
      <Example name="时间与状态" flush>
        <StatusPage />
      </Example>
      <Example name="单据：分类、搜索、筛选" flush>
        <RecordsPage />
      </Example>
      <Example name="待办列表，标题通向兄弟列表" flush>
        <View style={{height: 480}}>
          <Worklist list={waiting} />
        </View>
      </Example>
    </>
  );
}
