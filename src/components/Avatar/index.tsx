import {StyleSheet, View} from 'react-native';
import {Icons} from '@/components/kit';
import {PreviewImage} from '@/components/PreviewImage';
import {type Theme, useStyles} from '@/components/theme';

type Props = {logo: string | undefined; size?: number};

/** The user's picture, or a figure in its place. */
export function Avatar({logo, size = 48}: Props) {
  const styles = useStyles(createStyles);
  if (logo) return <PreviewImage source={logo} width={size} height={size} borderRadius={size / 2} />;
  return (
    <View style={[styles.figure, {width: size, height: size, borderRadius: size / 2}]}>
      <Icons name="user" size={Math.round(size * 0.55)} color={styles.icon.color} />
    </View>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    figure: {
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.primary_d,
    },
    icon: {color: colors.primary},
  });
