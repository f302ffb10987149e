import {ResultPage} from '@/components/ResultPage';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';

/** Ends the registration, which the platform then reviews. */
export default function Complete() {
  const navigation = usePageNavigation();
  return (
    <ResultPage
      title={formatMessage({id: 'register.complete.title'})}
      outcome={formatMessage({id: 'register.complete.logoTitle'})}
      notes={[
        formatMessage({id: 'register.complete.text.1'}),
        formatMessage({id: 'register.complete.text.2'}),
      ]}
      button={{
        label: formatMessage({id: 'register.complete.button'}),
        onPress: () => navigation.navigate('BottomNavigation', {screen: 'Home'}),
      }}
    />
  );
}
