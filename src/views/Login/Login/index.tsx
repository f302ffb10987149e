import logo from '@assets/images/logo.png';
import {useState} from 'react';
import {Image, Pressable, Text, View} from 'react-native';
import {BusyBox} from '@/components/BusyBox';
import {FrameText} from '@/components/FrameText';
import {Icons, InputScrollView} from '@/components/kit';
import {Page} from '@/components/Page';
import {useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import type {LoginParams} from '../routes';
import {Pager} from './Pager';
import {PasswordForm} from './PasswordForm';
import {PhoneForm} from './PhoneForm';
import {RecoverySheet} from './RecoverySheet';
import createStyles from './styles';
import {useLogin} from './useLogin';
import {useWayBack} from './useWayBack';

const TABS: TextId[] = ['login.login.password', 'login.login.phone'];

/** The way in, by password or by a code on the phone. It lies above the page that needs a login. */
export default function Login({route}: PageProps<LoginParams, 'Login'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const [tab, setTab] = useState(0);
  const [isRecovering, setIsRecovering] = useState(false);
  const [logIn, isLoggingIn] = useLogin(route.params.redirect);
  useWayBack();

  const home = (
    <Icons
      name="home"
      size={24}
      accessibilityLabel={formatMessage({id: 'other.home.title'})}
      onPress={() => navigation.navigate('BottomNavigation', {screen: 'Home'})}
    />
  );

  return (
    <Page isWhite hasLeft={false} extraText={home}>
      <InputScrollView scrollProps={{contentContainerStyle: styles.content}}>
        <Image source={logo} style={styles.logo} />
        <Text accessibilityRole="header" style={styles.greeting}>
          {formatMessage({id: 'login.greeting.hello'})}
          {'\n'}
          {formatMessage({id: 'login.greeting.welcome'})}
        </Text>
        <View accessibilityRole="tablist" style={styles.tabs}>
          {TABS.map((id, index) => (
            <Pressable
              key={id}
              accessibilityRole="tab"
              aria-selected={index === tab}
              onPress={() => setTab(index)}
              style={styles.tab}
            >
              <FrameText style={[styles.tabText, index === tab && styles.activeText]}>
                {formatMessage({id})}
              </FrameText>
              <View style={[styles.bar, index === tab && styles.activeBar]} />
            </Pressable>
          ))}
        </View>
        <Pager index={tab} onChange={setTab}>
          <PasswordForm onLogin={logIn} />
          <PhoneForm onLogin={logIn} />
        </Pager>
        <View style={styles.others}>
          <Text accessibilityRole="button" style={styles.forgotten} onPress={() => setIsRecovering(true)}>
            {formatMessage({id: 'login.password.forget'})}
          </Text>
          <Text
            accessibilityRole="button"
            style={styles.register}
            onPress={() => navigation.navigate('Register')}
          >
            {formatMessage({id: 'login.accont.register'})}
          </Text>
        </View>
      </InputScrollView>
      <BusyBox visible={isLoggingIn} />
      <RecoverySheet visible={isRecovering} onClose={() => setIsRecovering(false)} />
    </Page>
  );
}
