import {StyleSheet} from 'react-native';
import {Button, type ButtonProps} from '@/components/kit';
import {type Theme, useStyles} from '@/components/theme';

/** The one button that an account form leads to. */
export function MainButton(props: ButtonProps) {
  const styles = useStyles(createStyles);
  return <Button block {...props} style={[styles.button, props.style]} />;
}

const createStyles = ({colors, margins}: Theme) =>
  StyleSheet.create({
    button: {marginTop: margins['margin-l'], minHeight: 48, borderRadius: 8, backgroundColor: colors.primary},
  });
