import {useState} from 'react';
import {formatMessage} from '@/services/text';
import {type DateOption, dateOption, PERIODS, type Period} from './dates';
import {FilterGroup} from './FilterGroup';

type Props = {
  /** The key of the period to highlight; without this property the group keeps its own. */
  value?: string;
  onChange?: (option: DateOption) => void;
};

/** A choice of periods, each counted from the moment of the tap. */
export function DateGroup(props: Props) {
  const [own, setOwn] = useState<string>();
  const {onChange} = props;

  function choose(value: Period) {
    setOwn(value);
    onChange?.(dateOption(value));
  }

  return (
    <FilterGroup
      title={formatMessage({id: 'components.filterModal.statusFilterModal.dataGroup.title'})}
      dataSource={PERIODS.map(({name, value}) => ({value, name: formatMessage({id: name})}))}
      value={('value' in props ? props.value : own) as Period | undefined}
      onClick={choose}
    />
  );
}
