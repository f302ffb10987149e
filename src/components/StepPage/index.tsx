import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {BusyBox} from '@/components/BusyBox';
import {designColors, InputScrollView, Steps} from '@/components/kit';
import {Page} from '@/components/Page';
import {type Theme, useStyles} from '@/components/theme';

type Props = {
  title: string;
  /** What the steps are called. */
  steps: string[];
  /** Position of this page's step, counted from 0. */
  current: number;
  /** Stays at the foot: a `BottomBar`. */
  footer?: ReactNode;
  /** Something that the page sends is under way. */
  isBusy?: boolean;
  /** The cards of the page. */
  children: ReactNode;
};

const BLUE = designColors.DESIGN_BLUE;
const STEP_LOOK = {
  stepIndicatorSize: 24,
  currentStepIndicatorSize: 32,
  currentStepStrokeWidth: 4,
  separatorStrokeWidth: 2,
  stepIndicatorLabelFontSize: 13,
  separatorFinishedColor: '#FFFFFF',
  separatorUnFinishedColor: 'rgba(255, 255, 255, 0.3)',
  stepIndicatorFinishedColor: '#FFFFFF',
  stepIndicatorUnFinishedColor: BLUE,
  stepStrokeCurrentColor: 'rgba(255, 255, 255, 0.4)',
  stepStrokeFinishedColor: '#FFFFFF',
  stepStrokeUnFinishedColor: 'rgba(255, 255, 255, 0.3)',
  stepIndicatorLabelCurrentColor: BLUE,
  stepIndicatorLabelFinishedColor: BLUE,
};

/** One step of a wizard: its cards reach into a coloured head that shows how far the user has come. */
export function StepPage({title, steps, current, footer, isBusy = false, children}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Page backgroundColor={BLUE} title={title}>
      <InputScrollView>
        <View style={styles.band}>
          <Steps.StepCircle
            labels={steps}
            currentPosition={current}
            labelStyle={styles.label}
            activeLabelStyle={styles.current}
            customStyles={STEP_LOOK}
          />
        </View>
        <View style={styles.cards}>{children}</View>
      </InputScrollView>
      {footer}
      <BusyBox visible={isBusy} />
    </Page>
  );
}

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    band: {
      // Leaves no line of the page's ground below the header.
      marginTop: -1,
      paddingTop: paddings['padding-s'],
      paddingBottom: paddings['padding-xl'],
      backgroundColor: BLUE,
    },
    label: {fontSize: 12, lineHeight: 16, color: 'rgba(255, 255, 255, 0.6)'},
    current: {color: '#FFFFFF'},
    cards: {marginTop: -20, paddingBottom: paddings['padding-m']},
  });
