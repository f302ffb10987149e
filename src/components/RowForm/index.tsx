import type {FieldValues, UseFormReturn} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';
import {Form} from '@/components/kit';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';
import {FormLine} from './FormLine';
import type {FormCard, FormRowOf} from './rows';

export {cleanEntry} from './cleanEntry';
export type {FormCard, FormRowOf};

type Props<Values extends FieldValues> = {
  /** The page's form state, made with `useForm`. */
  form: UseFormReturn<Values>;
  cards: (FormCard<Values> | false | null | undefined)[];
  /** Stands among other cards, with the page's own room around them. */
  isWithinCards?: boolean;
};

/**
 * A form of labels and their fields in titled cards, written as data. The page scrolls it, and sends it with
 * `whenValid(form, save)`. An edit redraws its own row alone.
 */
export function RowForm<Values extends FieldValues>({form, cards, isWithinCards}: Props<Values>) {
  const styles = useStyles(createStyles);
  return (
    <Form formActions={form} style={[styles.cards, !isWithinCards && styles.page]}>
      {cards.map((card, position) => {
        if (!card) return null;
        const rows = card.rows.filter(row => !!row);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a card that isn't shown keeps its place.
          <SectionCard key={position} ribbon title={card.title} bodyStyle={styles.rows}>
            {card.head && <View style={styles.head}>{card.head}</View>}
            {rows.map((row, place) => (
              <FormLine
                key={row.name ?? row.label}
                row={row as FormRowOf<FieldValues>}
                isLast={place === rows.length - 1}
              />
            ))}
          </SectionCard>
        );
      })}
    </Form>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    cards: {gap: margins['margin-xs']},
    page: {padding: paddings['padding-xs']},
    rows: {paddingVertical: 0},
    head: {paddingVertical: paddings['padding-s'], borderBottomWidth: 1, borderBottomColor: colors.border},
  });
