/*
 * Shows the copied share text in a centred modal with one button that leads on to another app. It
 * keeps no state: the parent decides when it is visible, what it says and what both callbacks do.
 * The text scrolls inside a box of fixed height, so a long one does not push the button away.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Overlay} from '@/components/Overlay';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {
  visible: boolean;
  /** What has been copied. */
  text: string;
  /** Says where it can be pasted. */
  action: string;
  /**
   * Pressing the button does not close the dialog by itself. ShareView hides it only after the app
   * has opened.
   */
  onOpen: () => void;
  /**
   * Handed to the overlay as its click handler; the dialog draws no close button of its own.
   */
  onClose: () => void;
};

/** Shows the copied text, and leads to the app in which to paste it. */
export function CodeDialog({visible, text, action, onOpen, onClose}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Overlay useModal visible={visible} position="center" opacity={0.3} onClick={onClose}>
      <View accessibilityRole="alert" style={styles.box}>
        <Text accessibilityRole="header" style={styles.title}>
          {formatMessage({id: 'components.shareButton.shareModalTitleText'})}
        </Text>
        <ScrollView style={styles.copied}>
          <Text style={styles.text}>{text}</Text>
        </ScrollView>
        <Tappable onPress={onOpen} style={styles.button}>
          <FrameText style={styles.action}>{action}</FrameText>
        </Tappable>
      </View>
    </Overlay>
  );
}

/**
 * The copied box needs flexGrow 0 because a ScrollView grows by default. The button's radius of 24
 * is half its height of 48, which rounds its ends fully.
 */
const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    box: {width: '90%', borderRadius: 12, backgroundColor: colors.card},
    title: {
      fontSize: 18,
      fontWeight: '500',
      textAlign: 'center',
      color: fonts.black1,
      paddingVertical: 24,
    },
    copied: {height: 150, flexGrow: 0, marginHorizontal: 16, borderRadius: 8, backgroundColor: '#F6F6F6'},
    text: {padding: 12, fontSize: 14, lineHeight: 24, color: fonts.black1},
    button: {
      height: 48,
      margin: 16,
      borderRadius: 24,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.primary,
    },
    action: {fontSize: 16, color: '#FFFFFF'},
  });
