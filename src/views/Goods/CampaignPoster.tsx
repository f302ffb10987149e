import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, Text} from 'react-native';
import type {ActivityCommodities} from '@/api/types/marketing';
import {science, type Theme, useStyles} from '@/components/theme';
import {dateFormat} from '@/services/dates';
import {formatMessage} from '@/services/text';

type Props = {
  activity: Pick<ActivityCommodities, 'activityName' | 'activityDescription' | 'startTime' | 'endTime'>;
};

/** What an activity offers, and for how long. */
export function CampaignPoster({activity}: Props) {
  const styles = useStyles(createStyles);
  const {activityName, activityDescription, startTime, endTime} = activity;
  const period = [startTime, endTime].map(time => (time ? dateFormat(time) : ''));
  return (
    <LinearGradient
      colors={science.fades.promotion}
      start={{x: 1, y: 0}}
      end={{x: 0, y: 1}}
      style={styles.poster}
    >
      <Text style={styles.title}>
        {`${formatMessage({id: 'stocksSourcing.xianshicuxiao'})}: `}
        {activityDescription || activityName}
      </Text>
      <Text style={styles.period}>
        {formatMessage({id: 'stocksSourcing.huodongshijian'})}
        {period.join(' - ')}
      </Text>
    </LinearGradient>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    poster: {gap: margins['margin-xs'], padding: paddings['padding-m'], borderRadius: 8},
    title: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: '#FFFFFF'},
    period: {fontSize: 12, lineHeight: 16, color: '#FFFFFF'},
  });
