import {useRef} from 'react';
import {formatMessage} from '@/services/text';
import {useHeld} from '@/services/useHeld';
import {type DateOption, type DateRange, dateOption, type Period, periodOptions} from './dates';
import type {FilterValue} from './FilterGroup';
import {Groups} from './Groups';
import type {SheetProps} from './Sheet';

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
  const {renderHeaderComponent, visible, onClose, onReset, onConfirm} = props;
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

  const choose: Record<string, (value: FilterValue) => void> = {
    // Counted from the moment of the tap.
    period: value => chooseDate(dateOption(value as Period)),
    outer: value => chooseOuter(Number(value)),
    inner: value => chooseInner(Number(value)),
  };

  return (
    <Groups
      renderHeaderComponent={renderHeaderComponent}
      visible={visible}
      onClose={onClose}
      groups={[
        {
          key: 'period',
          title: formatMessage({id: 'components.filterModal.statusFilterModal.dataGroup.title'}),
          options: periodOptions(),
        },
        {
          key: 'outer',
          title: formatMessage({id: 'components.filterModal.statusFilterModal.status.1'}),
          options: options(outerStatus),
        },
        {
          key: 'inner',
          title: formatMessage({id: 'components.filterModal.statusFilterModal.status.2'}),
          options: options(innerStatus),
        },
      ]}
      chosen={{period: date?.value, outer, inner}}
      onChoose={(group, value) => choose[group](value)}
      onReset={reset}
      onConfirm={() => onConfirm?.(outer, inner, range.current)}
    />
  );
}
