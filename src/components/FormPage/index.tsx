import type {ReactNode} from 'react';
import {StyleSheet, Text} from 'react-native';
import {BusyBox} from '@/components/BusyBox';
import {InputScrollView} from '@/components/kit';
import {Page} from '@/components/Page';
import {type Theme, useStyles} from '@/components/theme';

type Props = {
  title: string;
  /** In the header: how far a road of several pages has come. */
  steps?: ReactNode;
  hasLeft?: boolean;
  /** Something that the page sends is under way. */
  isBusy?: boolean;
  children: ReactNode;
};

/** A page with one short form under a large title. The field in use stays above the keyboard. */
export function FormPage({title, steps, hasLeft, isBusy = false, children}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Page isWhite hasLeft={hasLeft} title={steps}>
      <InputScrollView scrollProps={{contentContainerStyle: styles.content}}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {children}
      </InputScrollView>
      <BusyBox visible={isBusy} />
    </Page>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {flexGrow: 1, paddingHorizontal: paddings['padding-l'], paddingBottom: paddings['padding-xl']},
    title: {
      marginTop: margins['margin-m'],
      marginBottom: margins['margin-m'],
      fontSize: 24,
      lineHeight: 34,
      fontWeight: 'bold',
      color: fonts.black1,
    },
  });
