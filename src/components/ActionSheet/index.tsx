import type {ReactNode} from 'react';
import {ScrollView, type StyleProp, Text, View, type ViewStyle} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {SlideUpPanel, type SlideUpPanelProps} from '@/components/SlideUpPanel';
import {Tappable} from '@/components/Tappable';
import {TextOr} from '@/components/TextOr';
import {FRAME_GROWTH, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import createStyles from './styles';

export type SheetAction = {name: string /** A second, smaller line. */; describe?: string};

export type ActionSheetProps<Action extends SheetAction> = Omit<
  SlideUpPanelProps,
  'style' | 'onAfterClose'
> & {
  /** Fields of the owner's own come back in `onSelect`. */
  actions?: Action[] | null;
  title?: ReactNode;
  /** A drag bar at the top, which closes the sheet like the cancel row. */
  hasLine?: boolean;
  /** Empty: no cancel row. */
  cancelText?: string;
  /** A fixed height for the actions, which then scroll. */
  actionsContentHeight?: number;
  closeOnClickAction?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  onSelect?: (action: Action) => void;
  onCancel?: () => void;
  /** Content in place of the actions. */
  children?: ReactNode;
};

/** Actions to choose from, in a panel from below. */
export function ActionSheet<Action extends SheetAction>({
  actions,
  title,
  hasLine = false,
  cancelText = '',
  actionsContentHeight,
  closeOnClickAction = true,
  contentStyle,
  onSelect,
  onCancel,
  children,
  ...panel
}: ActionSheetProps<Action>) {
  const styles = useStyles(createStyles);
  const {onClose} = panel;

  function cancel() {
    onClose?.();
    onCancel?.();
  }
  function choose(action: Action) {
    if (closeOnClickAction) onClose?.();
    onSelect?.(action);
  }

  return (
    <SlideUpPanel {...panel}>
      {Boolean(title || hasLine) && (
        <View style={[styles.head, hasLine && styles.headWithLine]}>
          {hasLine && (
            <Tappable
              accessibilityLabel={formatMessage({id: 'kit.close'})}
              hitSlop={14}
              onPress={cancel}
              style={styles.line}
            />
          )}
          <TextOr accessibilityRole="header" maxFontSizeMultiplier={FRAME_GROWTH} style={styles.title}>
            {title}
          </TextOr>
        </View>
      )}
      {children ? (
        <View style={[styles.content, contentStyle]}>{children}</View>
      ) : (
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          style={[styles.actions, {height: actionsContentHeight}]}
        >
          {actions?.map((action, index) => (
            <Tappable
              // biome-ignore lint/suspicious/noArrayIndexKey: two actions may have one name.
              key={index}
              onPress={() => choose(action)}
              style={styles.action}
            >
              <Text style={styles.name}>{action.name}</Text>
              {Boolean(action.describe) && <Text style={styles.describe}>{action.describe}</Text>}
            </Tappable>
          ))}
        </ScrollView>
      )}
      {cancelText !== '' && (
        <Tappable onPress={cancel} style={styles.cancel}>
          <FrameText style={styles.cancelText}>{cancelText}</FrameText>
        </Tappable>
      )}
    </SlideUpPanel>
  );
}
