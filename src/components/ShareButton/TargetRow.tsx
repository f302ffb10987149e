/*
 * Draws one pressable icon with a label for each channel it is given and reports the chosen
 * channel to its parent. Icons and labels are looked up in TARGETS, so a channel without an entry
 * there must be filtered out beforehand, as ShareView does.
 */
import {Image, StyleSheet, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {type ShareChannel, TARGETS} from './targets';

/**
 * Channels must not repeat, since each one serves as its React key. While isBusy is true the
 * targets are dimmed and marked busy, but a press still calls onChoose.
 */
type Props = {channels: ShareChannel[]; isBusy: boolean; onChoose: (channel: ShareChannel) => void};

/** The row of apps to share to. */
export function TargetRow({channels, isBusy, onChoose}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      {channels.map(channel => (
        <Tappable
          key={channel}
          aria-busy={isBusy}
          onPress={() => onChoose(channel)}
          style={[styles.target, isBusy && styles.busy]}
          fade={0.6}
        >
          <Image source={TARGETS[channel].icon} style={styles.icon} />
          <FrameText style={styles.label}>{formatMessage({id: TARGETS[channel].label})}</FrameText>
        </Tappable>
      ))}
    </View>
  );
}

/**
 * Three targets take 3 × 64 plus two gaps of 24, so 240 before the side padding.
 */
const createStyles = ({fonts, paddings}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      gap: 24,
      paddingHorizontal: paddings['padding-xl'],
      paddingVertical: paddings['padding-l'],
    },
    target: {alignItems: 'center', width: 64},
    icon: {width: 48, height: 48},
    label: {marginTop: 12, fontSize: 12, textAlign: 'center', color: fonts.black3},
    busy: {opacity: 0.6},
  });
