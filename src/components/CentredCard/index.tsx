/*
 * Shows its children on a card in an Overlay, with a round cross beneath. Cross and back key both
 * call onClose, and nothing here hides the card by itself.
 */
import type {ReactNode} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Icons} from '@/components/kit';
import {Overlay} from '@/components/Overlay';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

/**
 * The owner must set `visible` to false in onClose, or the card stays.
 */
type Props = {visible: boolean; onClose: () => void; children: ReactNode};

/** A card in the middle of the screen. Only the cross below closes it, and the phone's back key. */
export function CentredCard({visible, onClose, children}: Props) {
  const styles = useStyles(createStyles);
  // The hook follows rotation and window changes. The card leaves 48 free in all: on a window 360
  // wide it is 312.
  const {width} = useWindowDimensions();
  return (
    <Overlay useModal visible={visible} position="center" onBack={onClose}>
      <View style={[styles.card, {width: width - 48}]}>{children}</View>
      <Tappable
        accessibilityLabel={formatMessage({id: 'kit.close'})}
        hitSlop={10}
        onPress={onClose}
        style={styles.close}
      >
        <Icons name="close" size={16} color="#FFFFFF" />
      </Tappable>
    </Overlay>
  );
}

/**
 * Half of 32 as radius makes the cross's border a circle. With a hitSlop of 10 on each side it
 * takes taps over 52 by 52.
 */
const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {padding: paddings['padding-m'], borderRadius: 8, backgroundColor: colors.background},
    close: {
      width: 32,
      height: 32,
      marginTop: margins['margin-l'],
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: 16,
      borderColor: '#FFFFFF',
    },
  });
