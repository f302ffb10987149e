import {StyleSheet, Text, View} from 'react-native';
import type {MessageRecord} from '@/api/types/message';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {dateFormat} from '@/services/dates';
import {KindIcon} from '../KindIcon';
import type {Kind} from '../kinds';

type Props = {kind: Kind; message: MessageRecord; onPress: () => void};

/** A message in the list of its kind. */
export function MessageItem({kind, message: {title, content, sendTime, status}, onPress}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Tappable onPress={onPress} style={styles.card}>
      <View style={styles.head}>
        <KindIcon kind={kind} size={24} isUnread={Number(status) === 0} />
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text style={styles.time}>{sendTime ? dateFormat(sendTime) : ''}</Text>
      </View>
      <Text numberOfLines={2} style={styles.content}>
        {content}
      </Text>
    </Tappable>
  );
}

const createStyles = ({card, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, gap: margins['margin-xs'], padding: paddings['padding-s']},
    head: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: margins['margin-xs']},
    // With large letters the time goes below.
    title: {
      flexGrow: 1,
      flexShrink: 1,
      flexBasis: 120,
      fontSize: 15,
      lineHeight: 22,
      fontWeight: '600',
      color: fonts.black1,
    },
    time: {fontSize: 11, color: fonts.black3},
    content: {fontSize: 13, lineHeight: 20, color: fonts.black2},
  });
