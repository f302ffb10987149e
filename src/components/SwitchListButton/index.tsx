import {useState} from 'react';
import {Icons} from '@/components/kit';
import {science} from '@/components/theme';
import {formatMessage} from '@/services/text';

/** How a goods list shows its cards: one to a row, or two larger ones. */
export type ListType = 'default' | 'larger';
export const TYPE_ARR: readonly ListType[] = ['default', 'larger'];

/** The list's look, and the way to the next one. */
export function useSwitchListChange(initial: ListType = 'default', types: readonly ListType[] = TYPE_ARR) {
  const [listType, setListType] = useState(initial);
  const next = () => setListType(type => types[(types.indexOf(type) + 1) % types.length]);
  return {listType, next};
}

/** Shows what a tap changes the list to. */
export const SwitchListButton = ({type, onSwitch}: {type: ListType; onSwitch: () => void}) => (
  <Icons
    name={type === 'larger' ? 'bars' : 'appstore-o'}
    size={22}
    color={science.fonts.black1}
    accessibilityLabel={formatMessage({
      id: type === 'larger' ? 'components.switchList.rows' : 'components.switchList.tiles',
    })}
    onPress={onSwitch}
  />
);
