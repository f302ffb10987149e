import {type ReactNode, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {
  title: string;
  /** Whether there is more to see. */
  canUnfold?: boolean;
  children: (isUnfolded: boolean) => ReactNode;
};

/** A card that shows what matters, and the rest on request. */
export function FoldingCard({title, canUnfold = true, children}: Props) {
  const styles = useStyles(createStyles);
  const [isUnfolded, setIsUnfolded] = useState(false);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {canUnfold && (
          <Tappable
            aria-expanded={isUnfolded}
            hitSlop={12}
            onPress={() => setIsUnfolded(!isUnfolded)}
            style={styles.toggle}
          >
            <Text style={styles.toggleText}>
              {formatMessage({id: isUnfolded ? 'order.btn.put' : 'order.btn.more'})}
            </Text>
            <Icons name={isUnfolded ? 'caretup' : 'caretdown'} size={10} color={science.fonts.black3} />
          </Tappable>
        )}
      </View>
      {children(isUnfolded)}
    </View>
  );
}

const createStyles = ({card, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, padding: paddings['padding-s']},
    head: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: margins['margin-xs'],
      marginBottom: margins['margin-xxs'],
    },
    title: {flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: '600', color: fonts.black1},
    toggle: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs']},
    toggleText: {fontSize: 12, color: fonts.black3},
  });
