import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {BusyBox} from '@/components/BusyBox';
import {Header} from '@/components/Header';
import {InputScrollView} from '@/components/kit';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';

type Props = {title: TextId; isBusy: boolean; onSubmit: () => void; children: ReactNode};

/** A page with a form that is submitted at its foot. */
export function FormFrame({title, isBusy, onSubmit, children}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.page}>
      <Header statusBar title={formatMessage({id: title})} />
      <InputScrollView>{children}</InputScrollView>
      <BottomBar
        buttons={[{label: formatMessage({id: 'common.tijiao'}), loading: isBusy, onPress: onSubmit}]}
      />
      <BusyBox visible={isBusy} />
    </View>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({page: {flex: 1, backgroundColor: colors.border}});
