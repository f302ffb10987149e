import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, View} from 'react-native';
import type {LevelRightInfo} from '@/api/types/member';
import {FrameText} from '@/components/FrameText';
import {Icons} from '@/components/kit';
import {Progress} from '@/components/Progress';
import {useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {levelLook} from './rights';

/** The member's level between its neighbours, which show only their edges. */
export function LevelStrip({info}: {info: LevelRightInfo}) {
  const styles = useStyles(createStyles);
  const level = Number(info.level) || 0;
  return (
    <View style={styles.strip}>
      {level > 1 ? <Card info={info} look={level - 1} isHidden /> : <View style={styles.card} />}
      <Card info={info} look={level} />
      {info.nextLevelTag ? <Card info={info} look={level + 1} isHidden /> : <View style={styles.card} />}
    </View>
  );
}

/** How far the member has come to the next level, in percent with two decimals. */
export const percentOf = (score = 0, nextScore = 0) =>
  score && nextScore ? Math.round((score / nextScore) * 10_000) / 100 : 0;

type CardProps = {info: LevelRightInfo; look: number; isHidden?: boolean};

function Card({info, look, isHidden = false}: CardProps) {
  const styles = useStyles(createStyles);
  const {card, text} = levelLook(look);
  const {levelTag, score, nextScore, nextLevelTag} = info;
  const color = {color: text};
  return (
    <LinearGradient aria-hidden={isHidden} colors={card} style={styles.card}>
      <View style={styles.emblem}>
        <Icons type="feather" name="award" size={96} color={`${text}22`} />
      </View>
      <View style={styles.line}>
        <Icons type="feather" name="award" size={22} color={text} />
        <FrameText numberOfLines={1} style={[styles.level, color]}>
          {levelTag}
        </FrameText>
        <FrameText style={[styles.badge, color, {borderColor: text}]}>
          {formatMessage({id: 'member.dq.lv'})}
        </FrameText>
      </View>
      <View style={styles.score}>
        <FrameText style={[styles.small, color]}>{formatMessage({id: 'member.dq.hyf'})}</FrameText>
        <Progress
          percent={percentOf(score, nextScore)}
          showInfo={false}
          strokeColor={text}
          trailColor={`${text}33`}
        />
        <View style={styles.line}>
          <FrameText style={[styles.small, styles.grows, color]}>
            {score ?? 0}
            {nextScore ? `/${nextScore}` : ''}
          </FrameText>
          <FrameText style={[styles.small, color]}>{nextLevelTag}</FrameText>
        </View>
      </View>
    </LinearGradient>
  );
}

const createStyles = () =>
  StyleSheet.create({
    strip: {flexDirection: 'row', justifyContent: 'center', height: 144, overflow: 'hidden'},
    card: {
      flexShrink: 0,
      width: 308,
      marginHorizontal: 6,
      padding: 16,
      justifyContent: 'space-between',
      borderRadius: 12,
      overflow: 'hidden',
    },
    emblem: {position: 'absolute', top: -14, right: -10},
    line: {flexDirection: 'row', alignItems: 'center', gap: 8},
    level: {flexShrink: 1, fontSize: 20, fontWeight: '600'},
    badge: {paddingHorizontal: 6, borderWidth: 1, borderRadius: 9, fontSize: 11, lineHeight: 16},
    score: {gap: 8},
    small: {fontSize: 12},
    grows: {flex: 1},
  });
