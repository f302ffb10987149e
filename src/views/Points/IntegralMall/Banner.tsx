import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

/** The picture that heads every points mall. */
export function Banner() {
  const styles = useStyles(createStyles);
  return (
    <LinearGradient
      colors={['#FFB347', '#F2711C']}
      start={{x: 0, y: 0}}
      end={{x: 1, y: 1}}
      style={styles.banner}
    >
      <View style={[styles.disc, styles.largeDisc]} />
      <View style={[styles.disc, styles.smallDisc]} />
      <View style={styles.texts}>
        <Text style={styles.title}>{formatMessage({id: 'shop.integral.banner'})}</Text>
        <Text style={styles.text}>{formatMessage({id: 'shop.integral.bannerText'})}</Text>
      </View>
      <Icons type="feather" name="gift" size={64} color="#FFFFFF" />
    </LinearGradient>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    banner: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 120,
      marginVertical: margins['margin-s'],
      paddingHorizontal: paddings['padding-l'],
      paddingVertical: paddings['padding-s'],
      borderRadius: 8,
      overflow: 'hidden',
    },
    disc: {position: 'absolute', borderRadius: 999, backgroundColor: 'rgba(255, 255, 255, 0.16)'},
    largeDisc: {right: -32, top: -28, width: 176, height: 176},
    smallDisc: {left: 120, bottom: -40, width: 88, height: 88},
    texts: {flex: 1, gap: margins['margin-xs']},
    title: {fontSize: 22, lineHeight: 28, fontWeight: '700', color: '#FFFFFF'},
    text: {fontSize: 13, lineHeight: 18, color: '#FFFFFF'},
  });
