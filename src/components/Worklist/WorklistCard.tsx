import {Pressable, StyleSheet, View} from 'react-native';
import {AppButton} from '@/components/AppButton';
import {Badge} from '@/components/Badge';
import {askAndSend} from '@/components/Dialog/askAndSend';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, questionOf, type TextId} from '@/services/text';
import type {StackEntry} from '@/services/useStackReset';
import type {RowButton, WorklistSettings} from './settings';

type Props<Row> = {row: Row; list: WorklistSettings<Row>; refresh: () => void};

const textOf = (id?: TextId) => id && formatMessage({id});

/** One document that waits, and what can be done with it. */
export function WorklistCard<Row>({row, list, refresh}: Props<Row>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {card, badge, opens, buttons} = list;
  const open = ({name, params}: StackEntry) =>
    (navigation.navigate as (name: string, params?: object) => void)(name, params);

  function press(button: RowButton<Row>) {
    if ('opens' in button) return open(button.opens(row, refresh));
    const {question, title, confirm, send, success, closesAnyway} = button;
    askAndSend(questionOf(question), () => send(row), {
      title: textOf(title),
      okText: textOf(confirm),
      success: textOf(success),
      closesAnyway,
      tell: refresh,
      recheck: refresh,
    });
  }

  const look = () => open(opens(row, refresh));
  const state = badge?.(row);
  const offered = buttons.filter(({when}) => !when || when(row));
  return (
    <View style={styles.card}>
      <Tappable accessibilityRole="link" fade={0.9} onPress={look}>
        {card(row)}
      </Tappable>
      {(state || offered.length > 0) && (
        // Between the buttons, too, a tap opens the document; who listens to his phone finds that above.
        <Pressable accessible={false} tabIndex={-1} onPress={look} style={styles.foot}>
          <View style={styles.state}>{state && <Badge {...state} />}</View>
          {offered.map(button => (
            <AppButton
              key={button.label}
              round
              size="small"
              plain={button.isMain}
              type={button.isMain ? 'primary' : undefined}
              onPress={() => press(button)}
            >
              {formatMessage({id: button.label})}
            </AppButton>
          ))}
        </Pressable>
      )}
    </View>
  );
}

const createStyles = ({card, colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, paddingHorizontal: paddings['padding-s']},
    foot: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: margins['margin-xs'],
      minHeight: 44,
      paddingVertical: paddings['padding-xs'],
      borderTopWidth: 1,
      borderTopColor: colors.border,
    },
    state: {flexGrow: 1, flexShrink: 1, alignItems: 'flex-start'},
  });
