import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';

export type PointsAccount = {memberId: number; validateId: number; memberName: string; score: number};

/** The cards take turns in their colours. */
const FADES = [
  ['#2F70DA', '#25A6D9'],
  ['#009F84', '#009CAD'],
  ['#D68600', '#D49B08'],
] as const;

/** One account of points. A tap opens its records. */
export function AccountCard({account, place}: {account: PointsAccount; place: number}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {memberName, score, validateId, memberId} = account;
  return (
    <Tappable
      accessibilityRole="link"
      onPress={() => navigation.navigate('IntegralDetail', {validateId, memberId})}
      style={styles.card}
    >
      <LinearGradient
        colors={FADES[place % FADES.length]}
        start={{x: 0.25, y: 0.25}}
        end={{x: 0.75, y: 0.75}}
        style={styles.fade}
      >
        <View style={styles.coin}>
          <Icons name="star" size={96} color="rgba(255, 255, 255, 0.14)" />
        </View>
        <View style={styles.icon}>
          <Icons name="star" size={20} color="#FFFFFF" />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {memberName}
          </Text>
          <Text style={styles.unit}>
            <Text style={styles.score}>{score ?? 0}</Text> {formatMessage({id: 'shop.integral._'})}
          </Text>
        </View>
        <Icons name="right" size={16} color="#FFFFFF" />
      </LinearGradient>
    </Tappable>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {borderRadius: 8, overflow: 'hidden'},
    fade: {
      minHeight: 96,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-m'],
      overflow: 'hidden',
    },
    coin: {position: 'absolute', right: -16, top: 8, transform: [{rotate: '-18deg'}]},
    icon: {
      width: 40,
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 20,
      backgroundColor: 'rgba(255, 255, 255, 0.24)',
    },
    texts: {flex: 1, gap: margins['margin-xxs']},
    name: {fontSize: 15, lineHeight: 22, color: '#FFFFFF'},
    score: {fontSize: 22, fontWeight: '700'},
    unit: {fontSize: 12, lineHeight: 28, color: '#FFFFFF'},
  });
