/*
 * Shows a centred card with the number of buyers a group still lacks, a countdown to its end and a
 * share control. The caller owns whether the card is visible and what is shared; no state is kept
 * here. The time left is `endTime` minus `gatewayNow()`, both in milliseconds, and goes to the
 * countdown as whole seconds. The countdown's render function then chooses between the running
 * text and the ended one.
 */
import {StyleSheet, Text, View} from 'react-native';
import {CentredCard} from '@/components/CentredCard';
import {CountDown} from '@/components/CountDown';
import {type ShareInfo, ShareView} from '@/components/ShareButton';
import {type Theme, useStyles} from '@/components/theme';
import {gatewayNow} from '@/services/gatewayClock';
import {formatMessage} from '@/services/text';

export {invitationOf} from './invitationOf';

type Props = {
  visible: boolean;
  onClose: () => void;
  /** People still missing, and the time by which they must have come. */
  team?: {leftNum: number; endTime: number};
  shareInfo: ShareInfo;
};

/** Invites friends to a group that the buyer belongs to. */
export function GroupInvitePopup({visible, onClose, team, shareInfo}: Props) {
  // Rounding down turns 90,500 milliseconds into 90 seconds. Without a `team` the number stays
  // blank and `endTime` counts as 0, which gives a negative count and so the ended text.
  const styles = useStyles(createStyles);
  return (
    <CentredCard visible={visible} onClose={onClose}>
      <Text accessibilityRole="header" style={styles.title}>
        {formatMessage({id: 'stockSellStorage.haicha'})}
        <Text style={styles.count}>{team?.leftNum}</Text>
        {formatMessage({id: 'stockSellStorage.ren'})}
      </Text>
      <View style={styles.time}>
        <CountDown count={Math.floor(((team?.endTime ?? 0) - gatewayNow()) / 1000)}>
          {(left, {formatTimeString}) => (
            <Text style={styles.timeText}>
              {left > 0
                ? formatMessage({id: 'stockSellStorage.houjieshu', data: formatTimeString})
                : formatMessage({id: 'stocksSourcing.seckillWrap.end'})}
            </Text>
          )}
        </CountDown>
      </View>
      <ShareView type="url" shareInfo={shareInfo} />
    </CentredCard>
  );
}

const createStyles = ({colors, fonts, margins}: Theme) =>
  StyleSheet.create({
    title: {fontSize: 16, lineHeight: 24, fontWeight: '600', textAlign: 'center', color: fonts.black1},
    count: {color: colors.promotion},
    time: {alignItems: 'center', marginTop: margins['margin-xs']},
    timeText: {
      fontSize: 12,
      fontVariant: ['tabular-nums'],
      color: fonts.black2,
    },
  });
