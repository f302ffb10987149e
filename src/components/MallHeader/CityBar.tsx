import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {DARK_MARK, LIGHT_MARK} from './looks';
import {MarkButton} from './MarkButton';

/** Opens the choice of the city whose goods and prices the buyer sees. */
export function CityBar({type = 0}: {type?: number}) {
  const navigation = usePageNavigation();
  return (
    <MarkButton
      label={formatMessage({id: 'switchCity.title'})}
      mark="pin"
      size={22}
      color={type === 0 ? DARK_MARK : LIGHT_MARK}
      onPress={() => navigation.navigate('SwitchCity')}
    />
  );
}
