import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {BusyBox} from '@/components/BusyBox';
import {InputScrollView} from '@/components/kit';
import {Page} from '@/components/Page';
import {formatMessage} from '@/services/text';

type Props = {
  title: string;
  /** Where the page begins with a coloured band. */
  headerColor?: string;
  isBusy: boolean;
  /** Something that is sent along isn't known yet: the button waits for it. */
  isWaiting?: boolean;
  /** Without it there is nothing to submit yet. */
  onSubmit?: () => void;
  submitText?: string;
  children: ReactNode;
};

/** A page with a form that is submitted at its foot. */
export function FormFrame({title, headerColor, isBusy, isWaiting, onSubmit, submitText, children}: Props) {
  const label = submitText ?? formatMessage({id: 'common.tijiao'});
  return (
    <Page title={title} backgroundColor={headerColor}>
      <InputScrollView scrollProps={{contentContainerStyle: styles.form}}>{children}</InputScrollView>
      <BottomBar buttons={[onSubmit && {label, loading: isBusy || isWaiting, onPress: onSubmit}]} />
      <BusyBox visible={isBusy} />
    </Page>
  );
}

const styles = StyleSheet.create({form: {flexGrow: 1}});
