import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {POINTS_COLOR} from '@/components/PointsGoodsCard';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';

/** Heads a block of the points mall. */
export function SectionTitle({icon, title}: {icon: 'award' | 'gift'; title: TextId}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.title}>
      <Icons type="feather" name={icon} size={20} color={POINTS_COLOR} />
      <Text accessibilityRole="header" style={styles.text}>
        {formatMessage({id: title})}
      </Text>
    </View>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    title: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      marginTop: margins['margin-m'],
      marginBottom: margins['margin-s'],
    },
    text: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: fonts.black1},
  });
