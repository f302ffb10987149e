import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {actionOn, formatMessage, joinTexts} from '@/services/text';
import {type Control, TextControl} from './controls';
import {FieldTitle} from './FieldTitle';
import {RadioControl} from './Options';
import {titleOf} from './titleOf';

type Entry = Record<string, unknown>;

/** A small form that can be filled in several times. */
export function ListControl({field, label, value, onChange}: Control<Entry[]>) {
  const styles = useStyles(createStyles);
  const entries = value ?? [];
  const change = (position: number, name: string, answer: unknown) =>
    onChange(entries.map((entry, index) => (index === position ? {...entry, [name]: answer} : entry)));

  return (
    <View style={styles.entries}>
      {entries.map((entry, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an entry is known by its place; its fields hold nothing.
        <View key={position} style={styles.entry}>
          <FieldTitle label={joinTexts(label, position + 1)} field={field}>
            {entries.length > 1 && (
              <Tappable
                accessibilityLabel={formatMessage({id: 'shop.btn.del'})}
                hitSlop={14}
                onPress={() => onChange(entries.filter((_, index) => index !== position))}
              >
                <Icons name="minuscircleo" size={16} color={science.colors.fault} />
              </Tappable>
            )}
          </FieldTitle>
          {field.configs?.map(part => {
            const control = {
              field: part,
              label: titleOf(part),
              value: entry[part.fieldName] as string,
              onChange: (answer: unknown) => change(position, part.fieldName, answer),
            };
            if (part.fieldType !== 'string' && part.fieldType !== 'radio') return null;
            return (
              <View key={part.fieldName} style={styles.part}>
                <FieldTitle label={titleOf(part)} field={part} />
                {part.fieldType === 'radio' ? <RadioControl {...control} /> : <TextControl {...control} />}
              </View>
            );
          })}
        </View>
      ))}
      <Tappable onPress={() => onChange([...entries, {}])} style={styles.add}>
        <Icons name="plus" size={14} color={science.colors.primary} />
        <Text style={styles.addText}>{actionOn('register.store.add', label)}</Text>
      </Tappable>
    </View>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    entries: {gap: margins['margin-s']},
    entry: {
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      borderWidth: 1,
      borderRadius: 8,
      borderColor: colors.line,
    },
    part: {gap: margins['margin-xs']},
    add: {
      minHeight: 44,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: margins['margin-xxs'],
    },
    addText: {fontSize: 14, color: colors.primary},
  });
