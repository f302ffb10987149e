import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {TabBar} from '@/components/kit';
import {ListTabs} from '@/components/ListTabs';
import {Loaded} from '@/components/Loaded';
import {PagedList} from '@/components/PagedList';
import {science} from '@/components/theme';
import type {ApiReply} from '@/services/request';
import {useLoaded} from '@/services/useLoaded';
import {Example} from '../Example';

export const title = '一次请求与分页列表';

type Order = {id: number; name: string};

const answer = <Data,>(data: Data, code = 1000) =>
  new Promise<ApiReply<Data>>(resolve => setTimeout(resolve, 800, {code, message: '', data}));

const TOTAL = 45;
let lostOnce = false;

/** The third page fails at first. */
function askOrders(current: number, name: string) {
  if (current === 3 && !lostOnce) {
    lostOnce = true;
    return answer({data: [], totalCount: TOTAL}, 4004);
  }
  const count = Math.min(10, TOTAL - (current - 1) * 10);
  const first = (current - 1) * 10 + 1;
  const data = Array.from({length: count}, (_, index): Order => ({id: first + index, name}));
  return answer({data, totalCount: TOTAL});
}

const orderRow = ({id, name}: Order) => (
  <Text style={styles.row}>
    {name} {id}
  </Text>
);

const full = () => answer(['茶叶', '茶杯']);
const empty = () => answer<string[]>([]);
const refused = () => answer<string[]>([], 4004);

function Answer({ask, isSection}: {ask: typeof full; isSection?: boolean}) {
  return (
    <Loaded of={useLoaded(ask, [ask])} isSection={isSection} empty="您还没有相关的订单">
      {rows => rows.map(name => <Text key={name}>{name}</Text>)}
    </Loaded>
  );
}

export default function LoadedExamples() {
  const [tab, setTab] = useState(0);
  const names = ['订单', '退货'];
  return (
    <>
      <Example name="一次请求：成功、为空、失败、局部失败">
        <Answer ask={full} />
        <Answer ask={empty} />
        <View style={styles.page}>
          <Answer ask={refused} />
        </View>
        <Answer isSection ask={refused} />
      </Example>
      <Example name="分页列表：标题、吸顶、第三页先失败" flush>
        <View style={styles.list}>
          <PagedList
            ask={current => askOrders(current, names[tab])}
            question={[tab]}
            head={<Text style={styles.head}>随列表滚动的标题</Text>}
            stickyHead={<TabBar titles={names} chosen={tab} onChoose={setTab} />}
            separator={8}
            row={orderRow}
          />
        </View>
      </Example>
      <Example name="两列" flush>
        <View style={styles.list}>
          <PagedList
            ask={current => askOrders(current, '商品')}
            question={[]}
            columns={2}
            separator={8}
            row={orderRow}
          />
        </View>
      </Example>
      <Example name="并排的列表" flush>
        <View style={styles.list}>
          <ListTabs
            tabs={names.map((name, index) => ({
              key: name,
              title: name,
              count: index ? undefined : TOTAL,
              list: <PagedList ask={current => askOrders(current, name)} question={[]} row={orderRow} />,
            }))}
          />
        </View>
      </Example>
      <Example name="空列表与失败的列表" flush>
        <View style={styles.list}>
          <PagedList
            ask={() => answer<Order[]>([])}
            question={[]}
            row={orderRow}
            empty="您还没有相关的订单"
          />
        </View>
        <View style={styles.list}>
          <PagedList ask={() => answer<Order[]>([], 4004)} question={[]} row={orderRow} />
        </View>
      </Example>
    </>
  );
}

const styles = StyleSheet.create({
  page: {height: 340},
  list: {height: 480, backgroundColor: science.colors.border},
  head: {padding: 24, fontSize: 16, textAlign: 'center'},
  row: {padding: 20, fontSize: 14, backgroundColor: '#FFFFFF'},
});
