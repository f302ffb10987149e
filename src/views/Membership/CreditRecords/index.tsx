import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Rating} from '@/components/kit';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import type {MembershipParams} from '../routes';
import {CREDITS, type CreditCode, type CreditRow} from './credits';

const PAGE_SIZE = 15;

/** The comments or complaints that a membership has received, and how many there are of each kind. */
export default function CreditRecords({route: {name, params}}: PageProps<MembershipParams, CreditCode>) {
  const styles = useStyles(createStyles);
  const {title, tiles, summary, history} = CREDITS[name];
  const ids = {memberId: String(params.memberId), validateId: String(params.validateId)};
  const [starLevel, setStarLevel] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page shows one membership.
  const {data} = useLoaded(() => summary(ids), []);
  const figures = data as Record<string, number> | undefined;

  return (
    <Page title={formatMessage({id: title})}>
      <View style={styles.tiles}>
        {tiles.map(({field, label, unit = '', color, starLevel: own}) => {
          const figure = figures?.[field];
          const isChosen = own !== undefined && own === starLevel;
          return (
            <Tappable
              key={field}
              disabled={own === undefined}
              accessibilityRole={own === undefined ? 'text' : 'tab'}
              aria-selected={isChosen}
              onPress={() => own !== undefined && setStarLevel(own)}
              style={styles.tile}
            >
              <Text style={[styles.figure, color !== undefined && {color}]}>
                {figure === undefined || figure === null ? '' : `${figure}${unit}`}
              </Text>
              <Text numberOfLines={2} style={[styles.label, isChosen && styles.chosen]}>
                {formatMessage({id: label})}
              </Text>
            </Tappable>
          );
        })}
      </View>
      <PagedList<CreditRow>
        ask={current =>
          history({
            ...ids,
            starLevel: String(starLevel),
            current: String(current),
            pageSize: String(PAGE_SIZE),
          })
        }
        question={[starLevel]}
        pageSize={PAGE_SIZE}
        row={recordRow}
      />
    </Page>
  );
}

const recordRow = (record: CreditRow) => <RecordListItem data={record} />;

function RecordListItem({data: {title, createTime, star, content}}: {data: CreditRow}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.time}>{createTime}</Text>
      </View>
      {Boolean(star) && <Rating disabled size={16} value={Number(star) - 1} />}
      <Text numberOfLines={2} style={styles.content}>
        {content}
      </Text>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    tiles: {
      flexDirection: 'row',
      marginBottom: margins['margin-xs'],
      paddingVertical: paddings['padding-s'],
      backgroundColor: colors.card,
    },
    tile: {flex: 1, minHeight: 48, alignItems: 'center', gap: margins['margin-xxs']},
    figure: {fontSize: 16, lineHeight: 22, fontWeight: '500', color: fonts.black1},
    label: {
      alignSelf: 'stretch',
      paddingHorizontal: 2,
      fontSize: 12,
      lineHeight: 16,
      textAlign: 'center',
      color: fonts.black3,
    },
    chosen: {color: colors.primary},
    row: {
      gap: margins['margin-xs'],
      padding: paddings['padding-s'],
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
      backgroundColor: colors.card,
    },
    head: {flexDirection: 'row', gap: margins['margin-s']},
    title: {flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '500', color: fonts.black1},
    time: {fontSize: 12, lineHeight: 20, color: fonts.black3},
    content: {fontSize: 13, lineHeight: 18, color: fonts.black2},
  });
