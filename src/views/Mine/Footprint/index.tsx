import {observer} from 'mobx-react-lite';
import {useMemo, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {BrowseRecord} from '@/api/types/commodity';
import {BottomBar} from '@/components/BottomBar';
import {Checkbox} from '@/components/Checkbox';
import {askAndSend} from '@/components/Dialog/askAndSend';
import {HeaderButton} from '@/components/Header/HeaderButton';
import {Toast} from '@/components/kit';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {SwipeToDelete} from '@/components/SwipeToDelete';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';
import {usePagedList} from '@/services/usePagedList';
import {useSave} from '@/services/useSave';
import {useStores} from '@/stores';
import {byDay, type DayRow} from './byDay';
import {NoVisits} from './NoVisits';
import {VisitCard} from './VisitCard';

/** The goods that the member has looked at, day by day. He deletes one by a swipe, several in edit mode. */
export default observer(function Footprint() {
  const styles = useStyles(createStyles);
  const {userInfo, accountKey} = useStores().userStore;
  const isLoggedIn = Boolean(userInfo);
  const list = usePagedList<BrowseRecord>(
    current => PublicApi.getSearchMobileShopBrowseRecordGetBrowseRecordList({current, pageSize: 10}),
    [accountKey],
    {isEnabled: isLoggedIn},
  );
  const rows = useMemo(() => byDay(list.rows), [list.rows]);
  const [isEditing, setIsEditing] = useState(false);
  const [selected, setSelected] = useState<number[]>([]);
  const hasAll = selected.length === rows.length;

  function endEditing() {
    setSelected([]);
    setIsEditing(false);
  }

  const [remove, isRemoving] = useSave(
    (idList: number[]) => {
      if (idList.length) return PublicApi.postSearchMobileShopBrowseRecordDeleteBrowseRecord({idList});
      Toast.show(formatMessage({id: 'mine.word.message5'}));
      return undefined;
    },
    {
      keyOf: String,
      success: formatMessage({id: 'mine.word.message6'}),
      tell() {
        endEditing();
        list.refresh();
      },
    },
  );
  const clear = () =>
    askAndSend(
      formatMessage({id: 'mine.word.message7'}),
      () => PublicApi.postSearchMobileShopBrowseRecordClearBrowseRecord(),
      {
        success: formatMessage({id: 'mine.word.message8'}),
        tell() {
          endEditing();
          list.reload();
        },
      },
    );

  const action = (id: TextId, onPress: () => void) => (
    <HeaderButton quiet label={formatMessage({id})} onPress={onPress} />
  );
  const toggle = (id: number) =>
    setSelected(ids => (ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id]));

  const row = ({id, record, day}: DayRow) => (
    <>
      {day && <Text style={styles.day}>{day}</Text>}
      {isEditing ? (
        <View style={styles.choice}>
          <Checkbox
            checked={selected.includes(id)}
            onChange={() => toggle(id)}
            accessibilityLabel={record.commodityName}
            size={20}
          />
          <View style={styles.card}>
            <VisitCard record={record} />
          </View>
        </View>
      ) : (
        <SwipeToDelete onDelete={() => remove([id])}>
          <VisitCard record={record} />
        </SwipeToDelete>
      )}
    </>
  );

  return (
    <Page
      title={formatMessage({id: 'mine.wodezuji'})}
      extraText={
        rows.length > 0 && (
          <View style={styles.actions}>
            {isEditing && action('mine.qingkong', clear)}
            {isEditing
              ? action('mine.wancheng', () => setIsEditing(false))
              : action('mine.bianji', () => setIsEditing(true))}
          </View>
        )
      }
    >
      {isLoggedIn ? (
        <PagedList
          list={{...list, rows}}
          row={row}
          separator={science.margins['margin-xs']}
          contentStyle={styles.list}
          empty={<NoVisits isLoggedIn />}
        />
      ) : (
        <NoVisits isLoggedIn={false} />
      )}
      {isEditing && rows.length > 0 && (
        <BottomBar
          buttons={[
            {
              label: formatMessage({id: 'mine.shanchu'}),
              loading: isRemoving,
              onPress: () => remove(selected),
            },
          ]}
        >
          <Checkbox checked={hasAll} onChange={() => setSelected(hasAll ? [] : rows.map(({id}) => id))}>
            {formatMessage({id: 'mine.quanxuan'})}
          </Checkbox>
        </BottomBar>
      )}
    </Page>
  );
});

const createStyles = ({card, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    actions: {flexDirection: 'row', gap: margins['margin-m']},
    list: {paddingHorizontal: paddings['padding-xs'], paddingBottom: paddings['padding-xs']},
    day: {
      paddingTop: paddings['padding-s'],
      paddingBottom: paddings['padding-xs'],
      fontSize: 15,
      lineHeight: 22,
      fontWeight: '600',
      color: fonts.black1,
    },
    choice: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-s']},
    card: {...card, flex: 1},
  });
