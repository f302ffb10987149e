/*
 * Draws a titled radio group and reports taps, while the chosen value stays with the caller.
 * Nothing changes on screen until a new value comes back through the props.
 */
import {Text, View} from 'react-native';
import {Tappable} from '@/components/Tappable';
import {useStyles} from '@/components/theme';
import createStyles from './styles';
import type {SpecGroupRecord, Tone, ValueId} from './types';

type Props = Pick<SpecGroupRecord, 'title' | 'items'> & {
  /** The chosen value. */
  value?: ValueId;
  /**
   * These values are greyed and can't be tapped, so a chosen one among them can't be let go by a
   * tap either.
   */
  disableds?: ValueId[];
  tone?: Tone;
  /** Given the tapped value, or nothing when that was the chosen one. */
  onChange?: (id: ValueId | undefined) => void;
};

/**
 * One shared array serves as the default, so that it isn't made anew at each render.
 */
const NONE: ValueId[] = [];

/** The values of one group to choose from, as sizes or colours. */
export function SkuSpecGroup({title, items, value, disableds = NONE, tone, onChange}: Props) {
  const styles = useStyles(createStyles);
  // Only 'warning' has colours of its own; any other tone, or none, gets the usual ones.
  const [chosenValue, chosenName] =
    tone === 'warning' ? [styles.warningValue, styles.warningName] : [styles.chosenValue, styles.chosenName];
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={title} style={styles.group}>
      <Text style={styles.groupTitle}>{title}</Text>
      <View style={styles.values}>
        {items.map(({id, name}) => {
          // Compared strictly, so value must have the same type as the ids: '10' wouldn't mark 10.
          // An undefined value leaves the group without a choice.
          const isChosen = id === value;
          const isDisabled = disableds.includes(id);
          // The disabled style stands last and wins over the chosen one where both set the same
          // property. A tap on the chosen value passes undefined, which is how a choice is undone.
          return (
            <Tappable
              key={id}
              accessibilityRole="radio"
              aria-checked={isChosen}
              aria-disabled={isDisabled}
              disabled={isDisabled}
              hitSlop={4}
              onPress={() => onChange?.(isChosen ? undefined : id)}
              style={[styles.value, isChosen && chosenValue, isDisabled && styles.disabledValue]}
            >
              <Text style={[styles.valueName, isChosen && chosenName, isDisabled && styles.disabledName]}>
                {name}
              </Text>
            </Tappable>
          );
        })}
      </View>
    </View>
  );
}
