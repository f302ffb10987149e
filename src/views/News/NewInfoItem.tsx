import type {ReactNode} from 'react';
import {StyleSheet, Text} from 'react-native';
import type {NewsRecord} from '@/api/types/content';
import {ageOf, NewsCard} from '@/components/NewsCard';
import {type Theme, useStyles} from '@/components/theme';
import {useOpenNews} from '@/services/useOpenNews';

type Props = {
  Item: NewsRecord;
  /** Ends the line of facts; otherwise the age of the news does. */
  childrenNode?: ReactNode;
  /** Tells the age before it as well. */
  type?: boolean;
  /** What was searched for stands out where the title first has it. */
  keyword?: string;
};

/** A piece of news in the lists of the news portal. */
export function NewInfoItem({Item: news, childrenNode, type = false, keyword = ''}: Props) {
  const styles = useStyles(createStyles);
  const open = useOpenNews();
  const age = <Text style={styles.fact}>{ageOf(news)}</Text>;
  return (
    <NewsCard
      title={highlighted(news.title ?? '', keyword, styles.keyword)}
      picture={news.imageUrl}
      pictureWidth={108}
      onPress={() => open(news)}
    >
      {Boolean(news.columnName) && <Text style={styles.fact}>{news.columnName}</Text>}
      {type && age}
      {childrenNode ?? age}
    </NewsCard>
  );
}

function highlighted(title: string, keyword: string, style: object): ReactNode {
  const start = keyword ? title.indexOf(keyword) : -1;
  if (start < 0) return title;
  return (
    <>
      {title.slice(0, start)}
      <Text style={style}>{keyword}</Text>
      {title.slice(start + keyword.length)}
    </>
  );
}

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    fact: {fontSize: 12, color: fonts.black3},
    keyword: {color: colors.promotion},
  });
