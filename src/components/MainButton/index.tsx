import {StyleSheet} from 'react-native';
import {AppButton} from '@/components/AppButton';
import {type Theme, useStyles} from '@/components/theme';

type Props = {onPress: () => void; children: string};

/** The one button that an account form leads to. */
export function MainButton({onPress, children}: Props) {
  const styles = useStyles(createStyles);
  return (
    <AppButton block lines={2} type="primary" onPress={onPress} customStyle={styles.button}>
      {children}
    </AppButton>
  );
}

const createStyles = ({margins}: Theme) =>
  StyleSheet.create({button: {marginTop: margins['margin-l'], minHeight: 48, borderRadius: 8}});
