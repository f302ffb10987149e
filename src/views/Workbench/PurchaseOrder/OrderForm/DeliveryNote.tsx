import {StyleSheet, Text, View} from 'react-native';
import {TagLabel} from '@/components/TagLabel';
import {type Theme, useStyles} from '@/components/theme';

/** How goods come to the buyer: in a word, and in a sentence. */
export function DeliveryNote({way, description}: {way: string; description: string}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.note}>
      <TagLabel type="primary" name={way} />
      <Text style={styles.description}>{description}</Text>
    </View>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    note: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      padding: paddings['padding-xs'],
      borderRadius: 4,
      backgroundColor: colors.primary_d,
    },
    description: {flex: 1, fontSize: 12, lineHeight: 18, color: colors.primary},
  });
