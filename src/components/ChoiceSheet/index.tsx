import {type ReactNode, useState} from 'react';
import {BottomBar} from '@/components/BottomBar';
import {Loaded} from '@/components/Loaded';
import {Popup} from '@/components/Popup';
import {science} from '@/components/theme';
import type {LoadedAnswer} from '@/services/useLoaded';
import {type ChoiceOption, ChoiceRows, type ChoiceRowsProps} from './ChoiceRows';

export {type ChoiceOption, ChoiceRows, type ChoiceRowsProps};

export type ChoiceSheetProps<Row> = Pick<ChoiceRowsProps<Row>, 'option' | 'value'> & {
  visible: boolean;
  title: string;
  /** What there is to choose from: the rows, or what `useLoaded` gives for them. */
  of: Row[] | LoadedAnswer<Row[]>;
  /** The row that has been chosen; then the sheet asks to be closed. */
  onChoose: (row: Row) => void;
  onClose: () => void;
  /** Label of a button. With it a tap only marks a row, and the button chooses it. */
  confirmText?: string;
  /** Says that the gateway has no rows. */
  empty?: ReactNode;
  /** Stands above the rows, for example the amount to be paid. */
  children?: ReactNode;
};

/** Without a button below it the last row keeps off the edge of the screen. */
const LAST_ROW = {paddingBottom: science.paddings['padding-m']};

/** One of a list, chosen in a panel from below. */
export function ChoiceSheet<Row>(props: ChoiceSheetProps<Row>) {
  const {visible, title, of, option, value, onChoose, onClose, confirmText, empty, children} = props;
  const [marked, setMarked] = useState(value);
  // Each time it opens, and when its owner thinks better of it, the sheet starts from what is chosen.
  const [followed, setFollowed] = useState({visible, value});
  if (followed.visible !== visible || followed.value !== value) {
    setFollowed({visible, value});
    if (visible) setMarked(value);
  }

  function choose(row: Row | undefined) {
    if (row !== undefined) onChoose(row);
    onClose();
  }
  function confirm() {
    const rows = Array.isArray(of) ? of : of.data;
    choose(rows?.find(row => option(row).value === marked));
  }

  const draw = (rows: Row[]) => (
    <ChoiceRows
      rows={rows}
      option={option}
      value={confirmText ? marked : value}
      onChoose={confirmText ? row => setMarked(option(row).value) : choose}
    />
  );
  return (
    <Popup
      useModal
      visible={visible}
      title={title}
      onClose={onClose}
      contentStyle={!confirmText && LAST_ROW}
      footer={confirmText && <BottomBar buttons={[{label: confirmText, onPress: confirm}]} />}
    >
      {children}
      {Array.isArray(of) ? (
        draw(of)
      ) : (
        <Loaded isSection of={of} empty={empty}>
          {draw}
        </Loaded>
      )}
    </Popup>
  );
}
