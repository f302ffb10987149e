import {StyleSheet, View} from 'react-native';
import {TagLabel} from '@/components/TagLabel';
import type {CommodityTag} from './types';

/** Labels side by side; what does not fit goes on in the next line. */
export function Tags({tags}: {tags?: CommodityTag[] | null}) {
  if (!tags?.length) return null;
  return (
    <View style={styles.tags}>
      {tags.map((tag, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two labels may have the same text.
        <TagLabel key={position} type="default" {...tag} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({tags: {flexDirection: 'row', flexWrap: 'wrap', gap: 4}});
