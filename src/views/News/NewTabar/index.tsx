import classifyIcon from '@assets/images/default/newClassifyDefaultIcon.png';
import classifySelectedIcon from '@assets/images/default/newClassifySelectIcon.png';
import homeIcon from '@assets/images/default/newhomeDefaultIcon.png';
import homeSelectedIcon from '@assets/images/default/newhomeSelectIcon.png';
import mineIcon from '@assets/images/default/newmineDefaultIcon.png';
import mineSelectedIcon from '@assets/images/default/newmineSelectIcon.png';
import recommendIcon from '@assets/images/default/newRecommendDefaultIcon.png';
import recommendSelectedIcon from '@assets/images/default/newRecommendSelectIcon.png';
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {StyleSheet} from 'react-native';
import {Picture} from '@/components/Picture';
import {PAGE_TABS, tabLabel} from '@/components/pageTabs';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useBackTwice} from '@/services/useBackTwice';
import {NewClassify} from './NewClassify';
import {NewHome} from './NewHome';
import {NewMy} from './NewMy';
import {NewRecommend} from './NewRecommend';

const Tabs = createBottomTabNavigator();

const TABS = [
  {name: 'NewHome', page: NewHome, text: 'router.shouye', icons: [homeIcon, homeSelectedIcon]},
  {
    name: 'NewClassify',
    page: NewClassify,
    text: 'router.fenlei',
    icons: [classifyIcon, classifySelectedIcon],
  },
  {
    name: 'NewRecommend',
    page: NewRecommend,
    text: 'router.tuijian',
    icons: [recommendIcon, recommendSelectedIcon],
  },
  {name: 'NewMy', page: NewMy, text: 'router.wode', icons: [mineIcon, mineSelectedIcon]},
] as const;

/** The news portal, a page with tabs of its own. */
export default function NewTabar() {
  const navigation = usePageNavigation();
  useBackTwice(() => navigation.navigate('Home'));
  return (
    <Tabs.Navigator backBehavior="none" screenOptions={PAGE_TABS}>
      {TABS.map(({name, page, text, icons}) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={page}
          options={{
            // For the browser all tabs are one page.
            title: 'NewTabar',
            tabBarLabel: tabLabel(formatMessage({id: text})),
            tabBarIcon: ({focused}) => <Picture source={icons[focused ? 1 : 0]} style={styles.icon} />,
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}

const styles = StyleSheet.create({
  icon: {width: 22, height: 22},
});
