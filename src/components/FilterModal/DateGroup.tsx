import {formatMessage} from '@/services/text';
import {useHeld} from '@/services/useHeld';
import {type DateOption, dateOption, type Period, periodOptions} from './dates';
import {FilterGroup} from './FilterGroup';

type Props = {
  /** The key of the period to highlight; without this property the group keeps its own. */
  value?: string;
  onChange?: (option: DateOption) => void;
};

/** A choice of periods, each counted from the moment of the tap. */
export function DateGroup(props: Props) {
  const [chosen, hold] = useHeld(props, 'value');
  const {onChange} = props;

  function choose(value: Period) {
    hold(value);
    onChange?.(dateOption(value));
  }

  return (
    <FilterGroup
      title={formatMessage({id: 'components.filterModal.statusFilterModal.dataGroup.title'})}
      dataSource={periodOptions()}
      value={chosen as Period | undefined}
      onClick={choose}
    />
  );
}
