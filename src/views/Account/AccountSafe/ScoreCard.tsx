import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

const STARS = [1, 2, 3, 4];

/** How safe the account is, from 0 to 100. */
export function ScoreCard({score}: {score: number}) {
  const styles = useStyles(createStyles);
  const isComplete = score === 100;
  const bright = Math.floor(score / 25);
  return (
    <LinearGradient
      colors={score < 75 ? ['#E6693C', '#FCAD2E'] : ['#6BCAD9', '#00B37A']}
      start={{x: 0, y: 0}}
      end={{x: 1, y: 1}}
      style={styles.card}
    >
      <Text style={styles.score}>{score}</Text>
      <View style={styles.texts}>
        <Text style={styles.text}>
          {formatMessage({id: isComplete ? 'formInfo.accont.ok' : 'formInfo.accont.no'})}
        </Text>
        <Text style={styles.text}>
          {formatMessage({id: isComplete ? 'formInfo.accont.doubt' : 'formInfo.accont.toOk'})}
        </Text>
      </View>
      <View aria-hidden style={styles.stars}>
        {STARS.map(star => (
          <Icons
            key={star}
            name="star"
            size={16}
            color={star <= bright ? '#FFFFFF' : 'rgba(255, 255, 255, 0.4)'}
          />
        ))}
      </View>
    </LinearGradient>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-m'],
      borderRadius: 8,
    },
    score: {fontSize: 36, lineHeight: 44, fontWeight: 'bold', color: '#FFFFFF'},
    // With large letters the stars go below.
    texts: {flexGrow: 1, flexShrink: 1, flexBasis: 140, gap: 2},
    text: {fontSize: 12, lineHeight: 16, color: '#FFFFFF'},
    stars: {flexDirection: 'row', gap: 2},
  });
