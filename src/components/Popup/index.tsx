import type {ReactNode} from 'react';
import {ScrollView, type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {type IconName, Icons} from '@/components/kit';
import {SlideUpPanel, type SlideUpPanelProps} from '@/components/SlideUpPanel';
import {Tappable} from '@/components/Tappable';
import {science, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import createStyles from './styles';

export type PopupProps = Omit<SlideUpPanelProps, 'style' | 'maskStyle'> & {
  title?: string;
  customTitleStyle?: StyleProp<TextStyle>;
  /** In place of the title, with ways to close of its own: a `SheetHead`. */
  head?: ReactNode;
  /** Stays below the body: a `BottomBar`. */
  footer?: ReactNode;
  /** False for a body that scrolls by itself, such as a long list, and gets smaller when there is less room. */
  scrolls?: boolean;
  closeable?: boolean;
  /** Something is being sent from it: it can't be closed until the answer is there. */
  isBusy?: boolean;
  closeIcon?: IconName;
  closeIconPosition?: 'top-right' | 'top-left';
  contentStyle?: StyleProp<ViewStyle>;
};

/**
 * A panel from below with whatever a page puts in it. It is never higher than the screen: its body scrolls, while title
 * and footer stay, also above the keyboard. The content is built when it first opens, and keeps its state.
 */
export function Popup({
  title,
  customTitleStyle,
  head,
  footer,
  scrolls = true,
  closeable = !head,
  isBusy = false,
  closeIcon = 'closecircle',
  closeIconPosition = 'top-right',
  zIndex = 100,
  contentStyle,
  onClose,
  children,
  ...panel
}: PopupProps) {
  const styles = useStyles(createStyles);
  const close = () => isBusy || onClose?.();
  return (
    <SlideUpPanel {...panel} zIndex={zIndex} onClose={close}>
      {head ??
        (Boolean(title) && (
          <View style={styles.head}>
            <FrameText accessibilityRole="header" numberOfLines={2} style={[styles.title, customTitleStyle]}>
              {title}
            </FrameText>
          </View>
        ))}
      {children !== undefined && (
        <View style={[styles.content, contentStyle]}>
          {scrolls ? (
            <ScrollView
              keyboardShouldPersistTaps="handled"
              style={styles.body}
              contentContainerStyle={styles.fill}
            >
              {children}
            </ScrollView>
          ) : (
            children
          )}
        </View>
      )}
      {footer}
      {closeable && (
        <Tappable
          accessibilityLabel={formatMessage({id: 'kit.close'})}
          hitSlop={10}
          onPress={close}
          style={[
            styles.close,
            {zIndex},
            closeIconPosition === 'top-left' ? styles.left : styles.right,
            closeIcon === 'close' && styles.disc,
          ]}
          fade={0.6}
        >
          <Icons name={closeIcon} size={closeIcon === 'close' ? 14 : 24} color={science.fonts.black4} />
        </Tappable>
      )}
    </SlideUpPanel>
  );
}
