import {useCallback, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {RightHistoryRow, UpperMember} from '@/api/types/member';
import {AppButton} from '@/components/AppButton';
import {Loaded} from '@/components/Loaded';
import {PagedList} from '@/components/PagedList';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {HISTORIES, type HistoryKind} from './histories';

type Props = UpperMember & {kind: HistoryKind; isShop?: boolean};

const FIRST_ROWS = 3;
const PAGE_SIZE = 15;

/** One of a membership's records: its newest rows, and all of them when asked for. */
export function MemberHistoryList({kind, isShop = false, upperMemberId, upperRoleId}: Props) {
  const styles = useStyles(createStyles);
  const {shopType = '', property = ''} = useStores().userStore.shopAndSite ?? {};
  const [isWhole, setIsWhole] = useState(false);
  const {sign, shop, detail} = HISTORIES[kind];

  const ask = (current: number, pageSize: number) => {
    const query = {current: String(current), pageSize: String(pageSize), upperMemberId, upperRoleId};
    return isShop
      ? shop(query)
      : detail({...query, shopType: String(shopType), shopProperty: String(property)});
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the mall can't change while the page is open.
  const first = useLoaded(() => ask(1, FIRST_ROWS), [kind, isShop, upperMemberId, upperRoleId]);
  const row = useCallback((record: RightHistoryRow) => <HistoryRow record={record} sign={sign} />, [sign]);
  const none = formatMessage({id: 'member.jl.w_now'});

  const preview = (
    <Loaded of={first} empty={none}>
      {({data, totalCount}) => (
        <View style={styles.rows}>
          {data.map((record, position) => (
            <View key={record.id ?? position}>{row(record)}</View>
          ))}
          {Number(totalCount) > data.length && (
            <View style={styles.more}>
              <AppButton
                round
                plain
                type="primary"
                size="small"
                loading={isWhole}
                onPress={() => setIsWhole(true)}
              >
                {formatMessage({id: 'member.more.view'})}
              </AppButton>
            </View>
          )}
        </View>
      )}
    </Loaded>
  );
  if (!isWhole) return preview;
  return (
    <PagedList<RightHistoryRow>
      ask={current => ask(current, PAGE_SIZE)}
      question={[]}
      pageSize={PAGE_SIZE}
      row={row}
      placeholder={preview}
      empty={none}
      contentStyle={styles.rows}
    />
  );
}

function HistoryRow({record, sign}: {record: RightHistoryRow; sign: string}) {
  const styles = useStyles(createStyles);
  const {rightTypeName, spendTypeName, createTime, point} = record;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {rightTypeName}
          {Boolean(spendTypeName) && `(${spendTypeName})`}
        </Text>
        <Text numberOfLines={1} style={styles.time}>
          {createTime}
        </Text>
      </View>
      <Text style={[styles.points, sign === '+' && styles.gained]}>{`${sign}${point ?? 0}`}</Text>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    rows: {paddingTop: paddings['padding-xs']},
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      paddingHorizontal: paddings['padding-s'],
      paddingVertical: paddings['padding-s'],
      backgroundColor: colors.card,
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
    },
    texts: {flex: 1, gap: margins['margin-xxs']},
    name: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    time: {fontSize: 12, lineHeight: 16, color: fonts.black3},
    points: {fontSize: 16, fontWeight: '600', color: fonts.black1},
    gained: {color: colors.primary},
    more: {alignItems: 'center', padding: paddings['padding-m']},
  });
