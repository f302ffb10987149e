import {StyleSheet, Text} from 'react-native';
import type {NewsRecord} from '@/api/types/content';
import {NewsCard} from '@/components/NewsCard';
import {type Theme, useStyles} from '@/components/theme';
import {dateFormat} from '@/services/dates';
import {formatMessage, joinTexts} from '@/services/text';
import {isTakenDown, useOpenNews} from '@/services/useOpenNews';

/** A collected article. */
export function InformationCollectItem({data}: {data: NewsRecord}) {
  const styles = useStyles(createStyles);
  const open = useOpenNews();
  const {title, imageUrl, createTime, readCount} = data;
  return (
    <NewsCard
      title={title}
      picture={imageUrl}
      pictureWidth={120}
      cover={isTakenDown(data) && formatMessage({id: 'myCollections.word.flagText'})}
      onPress={() => open(data)}
    >
      <Text style={styles.fact}>{createTime ? dateFormat(createTime) : ''}</Text>
      <Text style={styles.fact}>
        {joinTexts(readCount ?? 0, formatMessage({id: 'myCollections.word.readCount'}))}
      </Text>
    </NewsCard>
  );
}

const createStyles = ({fonts}: Theme) => StyleSheet.create({fact: {fontSize: 12, color: fonts.black3}});
