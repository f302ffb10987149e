import {useRef, useState} from 'react';
import {FlatList} from 'react-native';
import {PullRefreshScroll, Text, Toast, View} from '@/components/kit';
import {Example} from '../Example';

export const title = 'Kit: a long list';

const rows = Array.from({length: 1000}, (_, index) => `第 ${index + 1} 行`);
const row = ({item}: {item: string}) => (
  <View style={{padding: 14}} textStyle={{fontSize: 14}}>
    {item}
  </View>
);

export default function ListExamples() {
  const [refreshing, setRefreshing] = useState(false);
  const offset = useRef(0);
  const reload = () => {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 1500);
  };
  return (
    <Example name="PullRefreshScroll around 1,000 rows" flush>
      <View style={{height: 480, flexDirection: 'column'}}>
        <PullRefreshScroll
          refreshing={refreshing}
          onRefresh={reload}
          HeaderStyle={{backgroundColor: '#EBF9F6'}}
          onScroll={event => {
            offset.current = event.nativeEvent.contentOffset.y;
          }}
        >
          <FlatList data={rows} renderItem={row} keyExtractor={text => text} />
        </PullRefreshScroll>
        <Text tags="h6" onPress={() => Toast.show(offset.current)} style={{padding: 8}}>
          滚动位置
        </Text>
      </View>
    </Example>
  );
}
