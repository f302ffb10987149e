import type {ReactNode} from 'react';
import {Keyboard, StyleSheet, Text, View} from 'react-native';
import {Header} from '@/components/Header';
import {Toast} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {joinTexts} from '@/services/text';
import {useSettle, useUnsent} from '@/services/useUnsent';
import {ChosenLines} from './ChosenLines';
import {GoodsToPick, type GoodsToPickProps} from './GoodsToPick';
import {type PickingRules, usePicking} from './usePicking';

type Props<Goods, Line> = PickingRules<Goods, Line> &
  Omit<GoodsToPickProps<Goods, Line>, 'picking' | 'nameOf' | 'onNext'> & {
    titles: {goods: string; chosen: string};
    nameOf: (line: Line) => string;
    /** Shows the lines chosen earlier first. */
    startsChosen?: boolean;
    /** What is to be entered for a line. */
    fields: (line: Line, change: (line: Line) => void, lines: Line[]) => ReactNode;
    /** What is missing in a line. */
    faultOf: (line: Line) => string | false | undefined;
    onSubmit?: (lines: Line[]) => void;
  };

/** Goods are picked from a list, then each of them gets what a document has to know. Nothing leaves before "OK". */
export function GoodsPicker<Goods extends {id: number}, Line>(props: Props<Goods, Line>) {
  const {titles, startsChosen = false, fields, faultOf, onSubmit, nameOf} = props;
  const navigation = usePageNavigation();
  const picking = usePicking(props);
  const [isChosen, setIsChosen] = useUnsent(startsChosen, {name: 'isChosen'});
  const settle = useSettle();

  function confirm() {
    // A figure that is still being typed is shown as it counts.
    Keyboard.dismiss();
    const lines = picking.result();
    const fault = lines.map(faultOf).find(Boolean);
    if (fault) {
      Toast.show(fault);
      return;
    }
    settle();
    onSubmit?.(lines);
    navigation.goBack();
  }

  return (
    <>
      <Header
        statusBar
        title={
          <Steps
            titles={[titles.goods, joinTexts(titles.chosen, `(${picking.count})`)]}
            isSecond={isChosen}
            onFirst={() => setIsChosen(false)}
          />
        }
      />
      {isChosen ? (
        <ChosenLines
          picking={picking}
          keyOf={props.keyOf}
          nameOf={nameOf}
          fields={fields}
          onBack={() => setIsChosen(false)}
          onConfirm={confirm}
        />
      ) : (
        <GoodsToPick {...props} picking={picking} onNext={() => setIsChosen(true)} />
      )}
    </>
  );
}

type StepsProps = {titles: [string, string]; isSecond: boolean; onFirst: () => void};

/** Where one is. It leads back; the way on is the button below. */
function Steps({titles, isSecond, onFirst}: StepsProps) {
  const styles = useStyles(createStyles);
  return (
    <View accessibilityRole="tablist" style={styles.steps}>
      {titles.map((title, index) => {
        const isShown = isSecond === (index === 1);
        return (
          <Tappable
            key={title}
            accessibilityRole="tab"
            aria-selected={isShown}
            disabled={index === 1}
            onPress={onFirst}
            style={[styles.step, isShown && styles.shown]}
          >
            <Text numberOfLines={1} style={[styles.title, isShown && styles.shownTitle]}>
              {title}
            </Text>
          </Tappable>
        );
      })}
    </View>
  );
}

const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    steps: {flex: 1, flexDirection: 'row', maxWidth: 264, borderRadius: 6, backgroundColor: colors.border},
    step: {
      flex: 1,
      minHeight: 32,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: paddings['padding-xxs'],
      borderRadius: 6,
    },
    shown: {backgroundColor: '#626A78'},
    title: {fontSize: 12, color: fonts.black2},
    shownTitle: {color: '#FFFFFF'},
  });
