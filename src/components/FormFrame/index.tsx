import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {BusyBox} from '@/components/BusyBox';
import {Header} from '@/components/Header';
import {InputScrollView} from '@/components/kit';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {
  title: string;
  /** Where the page begins with a coloured band. */
  headerColor?: string;
  isBusy: boolean;
  /** Without it there is nothing to submit yet. */
  onSubmit?: () => void;
  submitText?: string;
  children: ReactNode;
};

/** A page with a form that is submitted at its foot. */
export function FormFrame({title, headerColor, isBusy, onSubmit, submitText, children}: Props) {
  const styles = useStyles(createStyles);
  const label = submitText ?? formatMessage({id: 'common.tijiao'});
  return (
    <View style={styles.page}>
      <Header statusBar title={title} backgroundColor={headerColor} />
      <InputScrollView scrollProps={{contentContainerStyle: styles.form}}>{children}</InputScrollView>
      <BottomBar buttons={[onSubmit && {label, loading: isBusy, onPress: onSubmit}]} />
      <BusyBox visible={isBusy} />
    </View>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({page: {flex: 1, backgroundColor: colors.border}, form: {flexGrow: 1}});
