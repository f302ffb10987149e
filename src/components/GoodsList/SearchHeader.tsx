import {useState} from 'react';
import {Header} from '@/components/Header';
import {SearchBar} from '@/components/SearchBar';
import {type ListType, SwitchListButton} from '@/components/SwitchListButton';
import {formatMessage} from '@/services/text';

type Props = {
  /** False where the page stands in a tab of its own. */
  hasBack?: boolean;
  onSearch: (text: string) => void;
  listType: ListType;
  onSwitch: () => void;
};

/** Heads a page of goods: a field to search among them, and the switch between rows and tiles. */
export function SearchHeader({hasBack = true, onSearch, listType, onSwitch}: Props) {
  const [typed, setTyped] = useState('');
  return (
    <Header
      statusBar
      hasLeft={hasBack}
      search={
        <SearchBar
          clearable
          placeholder={formatMessage({id: 'commodityList.ple.commodityName'})}
          value={typed}
          onChange={setTyped}
          onSearch={text => onSearch(text.trim())}
        />
      }
      extraText={<SwitchListButton type={listType} onSwitch={onSwitch} />}
    />
  );
}
