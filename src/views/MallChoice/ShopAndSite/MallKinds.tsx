import {View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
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
          <Tappable
            key={type}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(type)}
            style={[styles.tile, styles.kind, isChosen && styles.chosenKind]}
          >
            <View style={[styles.mark, isChosen && styles.chosenMark]}>
              <Icons name={icon} size={24} color={isChosen ? '#FFFFFF' : science.fonts.black3} />
            </View>
            <FrameText style={[styles.kindName, isChosen && styles.chosenName]}>
              {formatMessage({id: name})}
            </FrameText>
          </Tappable>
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
