import {observer} from 'mobx-react-lite';
import {StyleSheet, Text, View} from 'react-native';
import {Avatar} from '@/components/Avatar';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {useStores} from '@/stores';

/** Whose account this is; leads to the profile. */
export const UserCard = observer(function UserCard() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {userInfo} = useStores().userStore;
  const belongsToEnterprise = userInfo?.userType === 1;
  return (
    <Tappable
      onPress={() => navigation.navigate(belongsToEnterprise ? 'MemberInfo' : 'Userinfo')}
      style={styles.card}
    >
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {userInfo?.name}
        </Text>
        <Text style={styles.phone}>{userInfo?.phone}</Text>
      </View>
      <Avatar logo={userInfo?.logo} />
      <Icons name="right" size={14} color={science.fonts.black4} />
    </Tappable>
  );
});

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      borderRadius: 5,
      backgroundColor: colors.card,
    },
    texts: {flex: 1, gap: margins['margin-xs']},
    name: {fontSize: 16, lineHeight: 22, fontWeight: '500', color: fonts.black1},
    phone: {fontSize: 14, color: fonts.black3},
  });
