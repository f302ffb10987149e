import {Image, type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {science, spacing} from '@/components/theme';

type Props = {description?: string; customStyle?: StyleProp<ViewStyle>};

/** Stands in place of a list that has nothing in it. */
export function Empty({description = '', customStyle}: Props) {
  return (
    <View style={[styles.block, customStyle]}>
      <Image accessible={false} source={require('@assets/images/empty.png')} style={styles.picture} />
      {description !== '' && <Text style={styles.description}>{description}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: spacing['padding-m'],
  },
  picture: {width: 160, height: 120},
  description: {
    marginTop: spacing['margin-xs'],
    paddingHorizontal: spacing['padding-m'],
    fontSize: 12,
    textAlign: 'center',
    color: science.fonts.black2,
  },
});
