/*
 * Shows a notice and one button, whose text and target both hang on whether `userInfo` is set:
 * without it the button leads to Login, with it to JoinCode. Because the component observes the
 * user store, a login while it is on screen swaps text and target together.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {AppButton} from '@/components/AppButton';
import {Empty} from '@/components/Empty';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';

/** Only its members see a channel: a guest is asked to log in, who belongs to none is asked to join. */
export const MembersOnly = observer(function MembersOnly() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {userStore} = useStores();
  const {userInfo, shopAndSite} = userStore;
  // `shopAndSite` can be empty; `??` turns a null into undefined, so the page is then opened
  // without a site.
  const join = () => navigation.navigate('JoinCode', {siteInfo: shopAndSite ?? undefined});
  return (
    <View style={styles.block}>
      <Empty
        description={formatMessage({id: userInfo ? 'joinCode.ple_.Invitation6' : 'myCardBag.word.title'})}
      />
      <AppButton type="primary" round onPress={userInfo ? join : () => navigation.navigate('Login')}>
        {formatMessage({id: userInfo ? 'joinCode.league.i_want' : 'login.login._'})}
      </AppButton>
    </View>
  );
});

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    block: {alignItems: 'center', padding: paddings['padding-m'], backgroundColor: colors.background},
  });
