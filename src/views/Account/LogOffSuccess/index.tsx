import {ResultPage} from '@/components/ResultPage';
import {usePageNavigation} from '@/services/navigation';

/** The account closes once the platform has agreed. */
export default function LogOffSuccess() {
  const navigation = usePageNavigation();
  return (
    <ResultPage
      isMainButton
      title="注销成功"
      outcome="提交成功"
      notes={['当前账号将在运营管理员审核通过后', '自动完成账号注销']}
      button={{label: '进入首页', onPress: () => navigation.navigate('BottomNavigation', {screen: 'Home'})}}
    />
  );
}
