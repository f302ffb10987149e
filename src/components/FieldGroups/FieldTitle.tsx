import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {FormField} from '@/api/types/member';
import {Icons, Toast} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {actionOn} from '@/services/text';

type Props = {label: string; field: Pick<FormField, 'fieldRemark' | 'fieldEmpty'>; children?: ReactNode};

/** What a field asks for. A tap says more, where the gateway has more to say. */
export function FieldTitle({label, field: {fieldRemark, fieldEmpty}, children}: Props) {
  const styles = useStyles(createStyles);
  const hasHint = Boolean(fieldRemark) && !fieldEmpty;
  const text = <Text style={styles.label}>{label}</Text>;
  const hint = actionOn('register.store.show', fieldRemark ?? '');
  return (
    <View style={styles.row}>
      {hasHint ? (
        <Tappable hitSlop={10} accessibilityHint={hint} onPress={() => Toast.show(hint)} style={styles.title}>
          {text}
          <Icons name="questioncircleo" size={13} color={science.fonts.black3} />
        </Tappable>
      ) : (
        text
      )}
      {children}
    </View>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
    title: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs']},
    label: {flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '500', color: fonts.black1},
  });
