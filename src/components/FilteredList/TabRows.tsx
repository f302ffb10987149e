import {useCallback, useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import {PagedList} from '@/components/PagedList';
import {paddings} from '@/components/theme/spacing';
import type {TabLook} from './settings';
import {type TabState, useTabRows} from './useTabRows';

/** The rows of one tab. While another is open they stay as they were left. */
export function TabRows<Row>(props: TabLook<Row> & TabState<Row>) {
  const {tab, row, keyOf, empty, canPull} = props;
  const {list, renew, touched} = useTabRows(props);
  const tools = useMemo(() => ({tab: tab.key, renew}), [tab.key, renew]);
  const draw = useCallback(
    (item: Row) => (
      <View
        // Only looks on: whatever is touched within answers as usual.
        onStartShouldSetResponderCapture={() => {
          touched.current = item;
          return false;
        }}
      >
        {row(item, tools)}
      </View>
    ),
    [row, tools, touched],
  );
  return (
    <PagedList
      list={list}
      row={draw}
      keyOf={keyOf}
      separator={8}
      firstRows={4}
      empty={empty}
      canPull={canPull}
      contentStyle={styles.rows}
    />
  );
}

const styles = StyleSheet.create({rows: {padding: paddings['padding-xs']}});
