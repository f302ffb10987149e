import {Pressable, Text, View} from 'react-native';
import {Icons} from '@/components/kit/Icons';
import {science, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import type {MallKind} from '../malls';
import createStyles from './styles';

type Props = {kinds: MallKind[]; chosen: number; onChoose: (type: number) => void};

/** One tile for each kind of mall, side by side. */
export function MallKinds({kinds, chosen, onChoose}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View accessibilityRole="radiogroup" style={styles.tiles}>
      {kinds.map(({type, name, icon}) => {
        const isChosen = type === chosen;
        return (
          <Pressable
            key={type}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(type)}
            style={({pressed}) => [
              styles.tile,
              styles.kind,
              isChosen && styles.chosenKind,
              pressed && styles.pressed,
            ]}
          >
            <View style={[styles.mark, isChosen && styles.chosenMark]}>
              <Icons name={icon} size={24} color={isChosen ? '#FFFFFF' : science.fonts.black3} />
            </View>
            <Text style={[styles.kindName, isChosen && styles.chosenName]}>{formatMessage({id: name})}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/** Stands where the tiles will be. */
export function MallKindsPlaceholder() {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.tiles}>
      <View style={[styles.tile, styles.placeholder]} />
      <View style={[styles.tile, styles.placeholder]} />
      <View style={[styles.tile, styles.placeholder]} />
    </View>
  );
}
