import {useCallback} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {NewsRecord} from '@/api/types/content';
import {TabBar} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {useNews} from '@/services/newsSource';
import {formatMessage, joinTexts} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useOpenNews} from '@/services/useOpenNews';
import {NewInfoItem} from '../NewInfoItem';
import {useRestingChoice} from '../useRestingChoice';

const PAGE_SIZE = 8;
const CARDS = {recommendLabel: 4, sortType: 2, current: 1, pageSize: 99};

/** The orders of the list, each with what its rows tell at their end. */
const SORTS = [
  {
    text: 'newInfo.zuixinfabu',
    sortType: 3,
    hasAge: true,
    mark: () => formatMessage({id: 'newInfo.zuixin'}),
  },
  {
    text: 'newInfo.zuiduoyuedu',
    sortType: 4,
    hasAge: false,
    mark: ({readCount}: NewsRecord) => joinTexts(readCount ?? 0, formatMessage({id: 'newInfo.yuedu'})),
  },
  {
    text: 'newInfo.zuiduoshoucang',
    sortType: 5,
    hasAge: false,
    mark: ({collectCount}: NewsRecord) =>
      joinTexts(collectCount ?? 0, formatMessage({id: 'newInfo.shoucang'})),
  },
] as const;

/** Articles that the editors recommend, above all news in an order of the reader's choice. */
export function NewRecommend() {
  const styles = useStyles(createStyles);
  const news = useNews();
  const {index, turn, isAtRest, choose} = useRestingChoice(1000);
  const {sortType, hasAge, mark} = SORTS[index];
  const row = useCallback(
    (item: NewsRecord) => (
      <NewInfoItem
        Item={item}
        type={hasAge}
        childrenNode={<Text style={[styles.mark, hasAge && styles.latest]}>{mark(item)}</Text>}
      />
    ),
    [hasAge, mark, styles],
  );
  return (
    <Page hasLeft={false} title={formatMessage({id: 'newInfo.tuijianyuedu'})}>
      <PagedList
        ask={current => news.list({current, pageSize: PAGE_SIZE, sortType})}
        question={[turn]}
        isEnabled={isAtRest}
        pageSize={PAGE_SIZE}
        head={<RecommendedCards />}
        stickyHead={
          <TabBar
            titles={SORTS.map(({text}) => formatMessage({id: text}))}
            chosen={index}
            onChoose={choose}
            tabBarStyle={styles.sorts}
            tabBarProps={{activeColor: science.fonts.black1, activeLabelStyle: styles.chosen}}
            indicatorStyle={styles.underline}
          />
        }
        row={row}
        separator={1}
        canPull={false}
      />
    </Page>
  );
}

function RecommendedCards() {
  const styles = useStyles(createStyles);
  const news = useNews();
  const open = useOpenNews();
  const cards = useLoaded(() => news.list(CARDS), [news]);
  return (
    <Loaded of={cards} isSection empty={null} placeholder={<View style={styles.waiting} />}>
      {({data}) => (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
          {data.map(item => (
            <Tappable key={item.id} accessibilityRole="link" onPress={() => open(item)} style={styles.card}>
              <PreviewImage source={item.imageUrl} width={256} height={144} borderRadius={0} />
              <Text numberOfLines={2} style={styles.title}>
                {item.title}
              </Text>
            </Tappable>
          ))}
        </ScrollView>
      )}
    </Loaded>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    waiting: {height: 224},
    cards: {gap: margins['margin-s'], padding: paddings['padding-s']},
    card: {width: 256, borderRadius: 10, overflow: 'hidden', backgroundColor: colors.background},
    title: {
      minHeight: 56,
      padding: paddings['padding-xs'],
      fontSize: 14,
      lineHeight: 20,
      color: fonts.black1,
    },
    sorts: {borderTopLeftRadius: 12, borderTopRightRadius: 12},
    chosen: {fontWeight: '600'},
    underline: {height: 2},
    mark: {fontSize: 12, color: fonts.black3},
    latest: {color: colors.promotion},
  });
