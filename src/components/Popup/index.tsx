import type {ReactNode} from 'react';
import {type StyleProp, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {type IconName, Icons} from '@/components/kit/Icons';
import {SlideUpPanel} from '@/components/SlideUpPanel';
import {Tappable} from '@/components/Tappable';
import {useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import createStyles from './styles';

export type PopupProps = {
  visible?: boolean;
  title?: string;
  customTitleStyle?: StyleProp<TextStyle>;
  round?: boolean;
  closeable?: boolean;
  closeIcon?: IconName;
  closeIconPosition?: 'top-right' | 'top-left';
  closeOnClickOverlay?: boolean;
  /** Asked to close; the owner then sets `visible` to false. */
  onClose?: () => void;
  onClickOverlay?: () => void;
  /** The popup has gone down to its end. */
  onAfterClose?: () => void;
  zIndex?: number;
  useModal?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A panel from below with whatever a page puts in it. The content is there with the page and keeps its state. */
export function Popup({
  visible,
  title,
  customTitleStyle,
  round = true,
  closeable = true,
  closeIcon = 'closecircle',
  closeIconPosition = 'top-right',
  closeOnClickOverlay = true,
  onClose,
  onClickOverlay,
  onAfterClose,
  zIndex = 100,
  useModal = false,
  contentStyle,
  children,
}: PopupProps) {
  const styles = useStyles(createStyles);

  function pressMask() {
    if (closeOnClickOverlay) onClose?.();
    onClickOverlay?.();
  }

  return (
    <SlideUpPanel
      visible={visible}
      zIndex={zIndex}
      useModal={useModal}
      round={round}
      onMaskPress={pressMask}
      onAfterClose={onAfterClose}
    >
      {Boolean(title) && (
        <View style={styles.head}>
          <Text accessibilityRole="header" numberOfLines={1} style={[styles.title, customTitleStyle]}>
            {title}
          </Text>
        </View>
      )}
      {children !== undefined && <View style={[styles.content, contentStyle]}>{children}</View>}
      {closeable && (
        <Tappable
          accessibilityLabel={formatMessage({id: 'kit.close'})}
          hitSlop={10}
          onPress={onClose}
          style={[
            styles.close,
            {zIndex},
            closeIconPosition === 'top-left' ? styles.left : styles.right,
            closeIcon === 'close' && styles.disc,
          ]}
          fade={0.6}
        >
          <Icons name={closeIcon} size={closeIcon === 'close' ? 14 : 24} color="#C0C4CC" />
        </Tappable>
      )}
    </SlideUpPanel>
  );
}
