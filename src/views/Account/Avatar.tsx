import {StyleSheet, View} from 'react-native';
import {Icons} from '@/components/kit';
import {PreviewImage} from '@/components/PreviewImage';
import {type Theme, useStyles} from '@/components/theme';

const SIZE = 48;

/** The user's picture, or a figure in its place. */
export function Avatar({logo}: {logo: string | undefined}) {
  const styles = useStyles(createStyles);
  if (logo) return <PreviewImage source={logo} width={SIZE} height={SIZE} borderRadius={SIZE / 2} />;
  return (
    <View style={styles.figure}>
      <Icons name="user" size={26} color={styles.icon.color} />
    </View>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    figure: {
      width: SIZE,
      height: SIZE,
      borderRadius: SIZE / 2,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.primary_d,
    },
    icon: {color: colors.primary},
  });
