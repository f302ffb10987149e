import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {BottomBar, type BottomButton} from '@/components/BottomBar';
import {FormPage} from '@/components/FormPage';
import {StepBar} from '@/components/StepBar';

type Props = {
  step: 1 | 2 | 3;
  title: string;
  buttons: BottomButton[];
  children: ReactNode;
};

/** A step on the road to a closed account. */
export const LogOffPage = ({step, title, buttons, children}: Props) => (
  <View style={styles.page}>
    <FormPage title={title} steps={<StepBar thin total={3} step={step} />}>
      {children}
    </FormPage>
    <BottomBar buttons={buttons} />
  </View>
);

const styles = StyleSheet.create({page: {flex: 1}});
