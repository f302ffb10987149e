import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';

type Props = {name?: string; phone?: string; address: string; onPress?: () => void};

/** Who is at a place, and where it is. */
export function PlaceCard({name = '', phone = '', address, onPress}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Tappable
      disabled={!onPress}
      accessibilityRole={onPress ? 'button' : 'text'}
      onPress={onPress}
      style={styles.card}
    >
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>{`${name}: ${phone}`}</Text>
        {Boolean(address) && (
          <Text numberOfLines={2} style={styles.address}>
            {address}
          </Text>
        )}
      </View>
      {onPress && <Icons name="right" size={14} color={science.fonts.black4} />}
    </Tappable>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      minHeight: 64,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      borderRadius: 8,
      backgroundColor: colors.field,
    },
    texts: {flex: 1, gap: margins['margin-xxs']},
    name: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: fonts.black1},
    address: {fontSize: 13, lineHeight: 18, color: fonts.black2},
  });
