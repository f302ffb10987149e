import {LinearGradient} from 'expo-linear-gradient';
import {observer} from 'mobx-react-lite';
import {StyleSheet, Text, View} from 'react-native';
import {Avatar} from '@/components/Avatar';
import {useStatusBarHeight} from '@/components/Header';
import {type IconName, Icons, Spinner} from '@/components/kit';
import {TagLabel} from '@/components/TagLabel';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {UploadImage} from '@/components/UploadImage';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {useLogoUpload} from '@/services/useLogoUpload';
import {useStores} from '@/stores';

/** The colour at the top of the page. */
export const MINE_TINT = '#D3F1EA';
const AVATAR = 60;
const LONGEST_NAME = 8;
const NO_FILES: [] = [];

const shortName = (name = '') => (name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name);

/** Who is logged in, or the way to log in. */
export const MineHeader = observer(function MineHeader({hasBack}: {hasBack: boolean}) {
  const styles = useStyles(createStyles);
  const {statusBarHeight} = useStatusBarHeight();
  const {userInfo} = useStores().userStore;
  return (
    <LinearGradient
      colors={[MINE_TINT, '#FFFFFF']}
      style={[styles.header, {paddingTop: hasBack ? 4 : statusBarHeight + 16}]}
    >
      {userInfo ? <Member /> : <Guest />}
    </LinearGradient>
  );
});

const Member = observer(function Member() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {userInfo} = useStores().userStore;
  const {isUploading, onUploadChange} = useLogoUpload();
  const role = userInfo?.roles?.find(({roleId}) => roleId === userInfo.memberRoleId);

  const action = (icon: IconName, label: TextId, open: () => void) => (
    <Tappable accessibilityLabel={formatMessage({id: label})} onPress={open} style={styles.action}>
      <Icons name={icon} size={22} color={science.fonts.black1} />
    </Tappable>
  );
  return (
    <>
      <UploadImage
        fileList={NO_FILES}
        onUploadChange={onUploadChange}
        label={formatMessage({id: 'userinfo.changePhoto'})}
      >
        <View style={styles.avatar}>
          {isUploading ? <Spinner /> : <Avatar logo={userInfo?.logo} size={AVATAR - 4} />}
        </View>
      </UploadImage>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {shortName(userInfo?.name)}
        </Text>
        <View style={styles.line}>
          <Text style={styles.detail}>{userInfo?.phone}</Text>
          {role && <TagLabel type="success" round name={role.roleName} />}
        </View>
      </View>
      <View style={styles.actions}>
        {action('scan1', 'mine.scan', () => navigation.navigate('Camera'))}
        {action('setting', 'formInfo.accont.set', () => navigation.navigate('AccountSettings'))}
        {action('message1', 'mine.messages', () => navigation.navigate('Message'))}
      </View>
    </>
  );
});

function Guest() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const words = [formatMessage({id: 'mine.word.login'}), formatMessage({id: 'mine.word.register'})];
  return (
    <Tappable onPress={() => navigation.navigate('Login')} style={styles.guest}>
      <View style={styles.avatar}>
        <Avatar logo={undefined} size={AVATAR - 4} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.name}>{words.join('/')}</Text>
        <Text style={styles.detail}>{formatMessage({id: 'mine.word.welcome'})}</Text>
      </View>
      <Icons name="right" size={16} color={science.fonts.black3} />
    </Tappable>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      paddingHorizontal: paddings['padding-m'],
      paddingBottom: paddings['padding-xs'],
    },
    guest: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: margins['margin-s']},
    avatar: {
      width: AVATAR,
      height: AVATAR,
      borderRadius: AVATAR / 2,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.card,
    },
    texts: {flex: 1, gap: margins['margin-xxs']},
    name: {fontSize: 18, lineHeight: 26, fontWeight: '600', color: fonts.black1},
    line: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: margins['margin-xs']},
    detail: {fontSize: 13, lineHeight: 18, color: fonts.black2},
    actions: {flexDirection: 'row', alignSelf: 'flex-start', marginRight: -10},
    action: {width: 40, height: 44, alignItems: 'center', justifyContent: 'center'},
  });
