import {type ReactNode, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Header} from '@/components/Header';
import {Icons} from '@/components/kit';
import {useBackKey} from '@/components/Overlay/useBackKey';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

export type SheetProps = {
  /** The page's own header, under which the sheet hangs. */
  renderHeaderComponent?: ReactNode;
  /** Covers the page's header with one of its own, from which the arrow leads back to the list. */
  title?: string;
  visible?: boolean;
  /** The dimmed area has been tapped. */
  onClose?: () => void;
  children?: ReactNode;
};

/** A panel that drops down from the page's header over its list. What was chosen in it stays while it is closed. */
export function Sheet({renderHeaderComponent, title, visible = false, onClose, children}: SheetProps) {
  const styles = useStyles(createStyles);
  const [top, setTop] = useState(0);
  useBackKey(visible ? onClose : undefined, 'above');
  return (
    <>
      <View
        onLayout={({nativeEvent: {layout}}) => {
          if (layout.height) setTop(layout.y + layout.height);
        }}
      >
        {renderHeaderComponent}
      </View>
      <View style={[styles.layer, {top: title ? 0 : top}, !visible && styles.closed]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={formatMessage({id: 'kit.close'})}
          onPress={() => onClose?.()}
          style={styles.mask}
        />
        <View style={styles.panel}>
          {title && visible && <Header statusBar title={title} back={<CloseArrow onPress={onClose} />} />}
          {children}
        </View>
      </View>
    </>
  );
}

const CloseArrow = ({onPress}: {onPress?: () => void}) => (
  <Tappable accessibilityLabel={formatMessage({id: 'common.fanhui'})} hitSlop={10} onPress={onPress}>
    <Icons name="arrowleft" size={24} color={science.colors.text} />
  </Tappable>
);

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    layer: {position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 99},
    closed: {display: 'none'},
    mask: {position: 'absolute', inset: 0, cursor: 'auto', backgroundColor: 'rgba(0, 0, 0, 0.7)'},
    panel: {
      maxHeight: '100%',
      overflow: 'hidden',
      borderBottomLeftRadius: 16,
      borderBottomRightRadius: 16,
      backgroundColor: colors.card,
    },
  });
