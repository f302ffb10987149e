import logo from '@assets/images/logo.png';
import {StyleSheet, Text, View} from 'react-native';
import type {OpenGroup} from '@/api/types/marketing';
import {CountDown} from '@/components/CountDown';
import {DetailButton} from '@/components/DetailButton';
import {FrameText} from '@/components/FrameText';
import {Picture} from '@/components/Picture';
import {TagLabel} from '@/components/TagLabel';
import {type Theme, useStyles} from '@/components/theme';
import {gatewayNow} from '@/services/gatewayClock';
import {formatMessage} from '@/services/text';
import {maskedName} from './maskedName';

/** A team that the buyer has chosen. */
export type GroupTeam = {
  teamId: number;
  /** People still missing. */
  leftNum: number;
  endTime: number;
  /** He belongs to it: there is nothing to join, but friends to invite. */
  isInvite?: boolean;
};

type Props = {team: OpenGroup; onJoin: (team: GroupTeam) => void};

/** A team that still looks for buyers. */
export function GroupTeamItem({team, onJoin}: Props) {
  const styles = useStyles(createStyles);
  const {id, memberName, num, endTime, inviteButton} = team;
  const join = () => onJoin({teamId: id, isInvite: inviteButton, leftNum: num, endTime});
  return (
    <View style={styles.row}>
      <Picture source={team.logo ? {uri: team.logo} : logo} style={styles.logo} />
      <Text numberOfLines={1} style={styles.name}>
        {maskedName(memberName)}
      </Text>
      <CountDown count={Math.floor((endTime - gatewayNow()) / 1000)}>
        {(left, {formatTimeString}) => (
          <View style={styles.right}>
            <View style={styles.state}>
              <FrameText style={styles.missing}>
                {formatMessage({id: 'stocksSourcing.haicha'})}
                <Text style={styles.count}>{num}</Text>
                {formatMessage({id: 'stocksSourcing.renpincheng'})}
              </FrameText>
              {left > 0 ? (
                <FrameText style={styles.time}>
                  {formatMessage({id: 'stocksSourcing.shengyu', data: formatTimeString})}
                </FrameText>
              ) : (
                <TagLabel type="danger" name={formatMessage({id: 'stockSellStorage.yiguoqi'})} />
              )}
            </View>
            {left > 0 && (
              <DetailButton round size="small" type="primary" onPress={join}>
                {formatMessage({
                  id: inviteButton ? 'stocksSourcing.yaoqinghaoyou' : 'stocksSourcing.qupindan',
                })}
              </DetailButton>
            )}
          </View>
        )}
      </CountDown>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingVertical: paddings['padding-xs'],
    },
    logo: {width: 28, height: 28, borderRadius: 14},
    name: {flex: 1, fontSize: 14, color: fonts.black1},
    right: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    state: {alignItems: 'flex-end', gap: 2},
    missing: {fontSize: 12, color: fonts.black1},
    count: {color: colors.promotion},
    time: {fontSize: 11, fontVariant: ['tabular-nums'], color: fonts.black3},
  });
