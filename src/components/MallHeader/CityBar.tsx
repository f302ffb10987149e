import {observer} from 'mobx-react-lite';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {markColor} from './looks';
import {MarkButton} from './MarkButton';

/**
 * Opens the choice of the city whose goods and prices the buyer sees, and asks him to choose while nobody knows where
 * he is.
 */
export const CityBar = observer(function CityBar({type}: {type?: number}) {
  const navigation = usePageNavigation();
  const {locationStore} = useStores();
  return (
    <MarkButton
      label={formatMessage({id: 'switchCity.title'})}
      mark="pin"
      size={22}
      caption={locationStore.isGuess ? formatMessage({id: 'switchCity.choose'}) : undefined}
      color={markColor(type)}
      onPress={() => navigation.navigate('SwitchCity')}
    />
  );
});
