import {useRef} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useHeld} from '@/services/useHeld';
import {DateGroup} from './DateGroup';
import type {DateOption, DateRange} from './dates';
import {FilterGroup} from './FilterGroup';
import {Sheet, type SheetProps} from './Sheet';

export type StatusEntry = {name: string; status: number};

type Props = Omit<SheetProps, 'children'> & {
  outerStatus: StatusEntry[] | null | undefined;
  innerStatus: StatusEntry[] | null | undefined;
  /** A field whose value the page gives, even an empty one, is the page's to change. */
  outerStatusValue?: number;
  innerStatusValue?: number;
  dateGroupValue?: DateOption;
  onOuterStatusChange?: (status: number) => void;
  onInnerStatusChange?: (status: number) => void;
  onDateGroupChange?: (option?: DateOption) => void;
  onReset?: () => void;
  /** 0 for a status that was not chosen, an empty range for no period. */
  onConfirm?: (outerStatus: number, innerStatus: number, range: DateRange | []) => void;
};

const options = (entries: Props['outerStatus']) => entries?.map(({name, status}) => ({name, value: status}));

/** The filters of a worklist: a period, the state between the parties, and the state in the buyer's own workflow. */
export function Status(props: Props) {
  const {outerStatus, innerStatus, onOuterStatusChange, onInnerStatusChange, onDateGroupChange} = props;
  const {onReset, onConfirm, ...sheet} = props;
  const styles = useStyles(createStyles);
  const [outer = 0, setOuter] = useHeld(props, 'outerStatusValue');
  const [inner = 0, setInner] = useHeld(props, 'innerStatusValue');
  const [date, setDate] = useHeld(props, 'dateGroupValue');
  const range = useRef<DateRange | []>([]);

  function chooseOuter(status: number) {
    setOuter(status);
    onOuterStatusChange?.(status);
  }

  function chooseInner(status: number) {
    setInner(status);
    onInnerStatusChange?.(status);
  }

  function chooseDate(option?: DateOption) {
    setDate(option);
    onDateGroupChange?.(option);
    range.current = option?.range ?? [];
  }

  function reset() {
    onReset?.();
    chooseOuter(0);
    chooseInner(0);
    chooseDate();
  }

  return (
    <Sheet
      renderHeaderComponent={sheet.renderHeaderComponent}
      visible={sheet.visible}
      onClose={sheet.onClose}
    >
      <ScrollView style={styles.groups}>
        <DateGroup value={date?.value} onChange={chooseDate} />
        <FilterGroup
          title={formatMessage({id: 'components.filterModal.statusFilterModal.status.1'})}
          dataSource={options(outerStatus)}
          value={outer}
          onClick={status => chooseOuter(Number(status))}
        />
        <FilterGroup
          title={formatMessage({id: 'components.filterModal.statusFilterModal.status.2'})}
          dataSource={options(innerStatus)}
          value={inner}
          onClick={status => chooseInner(Number(status))}
        />
        <View style={styles.gap} />
      </ScrollView>
      <View style={styles.buttons}>
        <Tappable onPress={reset} style={styles.button}>
          <Text style={styles.buttonText}>
            {formatMessage({id: 'components.filterModal.statusFilterModal.button.1'})}
          </Text>
        </Tappable>
        <Tappable
          onPress={() => onConfirm?.(outer, inner, range.current)}
          style={[styles.button, styles.confirm]}
        >
          <Text style={[styles.buttonText, styles.confirmText]}>
            {formatMessage({id: 'components.filterModal.statusFilterModal.button.2'})}
          </Text>
        </Tappable>
      </View>
    </Sheet>
  );
}

const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    groups: {maxHeight: 400, flexShrink: 1, paddingHorizontal: paddings['padding-s']},
    gap: {height: paddings['padding-m']},
    buttons: {flexDirection: 'row', borderTopWidth: 1, borderTopColor: colors.border},
    button: {flex: 1, height: 48, alignItems: 'center', justifyContent: 'center'},
    buttonText: {fontSize: 16, color: fonts.black1},
    confirm: {backgroundColor: colors.primary},
    confirmText: {color: '#FFFFFF'},
  });
