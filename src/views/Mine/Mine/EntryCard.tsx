import {StyleSheet, Text, View} from 'react-native';
import {EntryIcon, type EntryIconName} from '@/components/EntryIcon';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';

export type Entry = {text: TextId; icon: EntryIconName; open: () => void};

type Props = {
  title: TextId;
  /** At the right end of the title. */
  link?: {text: TextId; open: () => void};
  entries: Entry[];
};

/** Shortcuts of one kind, four in a row. */
export function EntryCard({title, link, entries}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          {formatMessage({id: title})}
        </Text>
        {link && (
          <Tappable hitSlop={14} onPress={link.open} style={styles.link}>
            <Text style={styles.linkText}>{formatMessage({id: link.text})}</Text>
            <Icons name="right" size={12} color={science.fonts.black3} />
          </Tappable>
        )}
      </View>
      <View style={styles.entries}>
        {entries.map(({text, icon, open}) => (
          <Tappable key={text} onPress={open} fade={0.5} style={styles.entry}>
            <EntryIcon name={icon} />
            <Text numberOfLines={2} style={styles.text}>
              {formatMessage({id: text})}
            </Text>
          </Tappable>
        ))}
      </View>
    </View>
  );
}

const createStyles = ({card, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      ...card,
      marginHorizontal: margins['margin-xs'],
      paddingTop: paddings['padding-m'],
      paddingBottom: paddings['padding-xs'],
    },
    head: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: paddings['padding-m'],
    },
    title: {fontSize: 15, lineHeight: 22, fontWeight: '600', color: fonts.black1},
    link: {flexDirection: 'row', alignItems: 'center', gap: 2},
    linkText: {fontSize: 12, color: fonts.black3},
    entries: {flexDirection: 'row', flexWrap: 'wrap', paddingTop: paddings['padding-xxs']},
    entry: {
      width: '25%',
      minHeight: 76,
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingHorizontal: 2,
      paddingVertical: paddings['padding-xs'],
    },
    text: {fontSize: 12, lineHeight: 16, textAlign: 'center', color: fonts.black1},
  });
