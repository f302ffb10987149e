import {type StyleProp, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {type IconName, Icons} from '@/components/kit';
import {SlideUpPanel, type SlideUpPanelProps} from '@/components/SlideUpPanel';
import {Tappable} from '@/components/Tappable';
import {science, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import createStyles from './styles';

export type PopupProps = Omit<SlideUpPanelProps, 'style' | 'maskStyle'> & {
  title?: string;
  customTitleStyle?: StyleProp<TextStyle>;
  closeable?: boolean;
  closeIcon?: IconName;
  closeIconPosition?: 'top-right' | 'top-left';
  contentStyle?: StyleProp<ViewStyle>;
};

/** A panel from below with whatever a page puts in it. The content is there with the page and keeps its state. */
export function Popup({
  title,
  customTitleStyle,
  closeable = true,
  closeIcon = 'closecircle',
  closeIconPosition = 'top-right',
  zIndex = 100,
  contentStyle,
  children,
  ...panel
}: PopupProps) {
  const styles = useStyles(createStyles);
  return (
    <SlideUpPanel {...panel} zIndex={zIndex}>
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
          onPress={panel.onClose}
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
