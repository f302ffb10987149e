import {ResultPage} from '@/components/ResultPage';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';

/** The account closes once the platform has agreed. */
export default function LogOffSuccess() {
  const navigation = usePageNavigation();
  return (
    <ResultPage
      isMainButton
      title={formatMessage({id: 'formInfo.logOff.succeeded'})}
      outcome={formatMessage({id: 'shop.sub.success'})}
      notes={[
        formatMessage({id: 'formInfo.logOff.closesAfter'}),
        formatMessage({id: 'formInfo.logOff.closesItself'}),
      ]}
      button={{
        label: formatMessage({id: 'register.complete.button'}),
        onPress: () => navigation.navigate('BottomNavigation', {screen: 'Home'}),
      }}
    />
  );
}
