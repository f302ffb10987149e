import appIcon from '@assets/images/logo.png';
import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {Cell, CellItem} from '@/components/Cell';
import {useStatusBarHeight} from '@/components/Header';
import {Spinner} from '@/components/kit';
import {Picture} from '@/components/Picture';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {UploadImage} from '@/components/UploadImage';
import {dispatch, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLogoUpload} from '@/services/useLogoUpload';
import {useStores} from '@/stores';

const SIZE = 48;
const NO_FILES: [] = [];
/** The tab of the collection that holds the news. */
const NEWS = '3';

/** The reader's own page: who he is, what he has collected and read. */
export function NewMy() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {statusBarHeight} = useStatusBarHeight();
  const entry = {hasArrow: true, clickable: true, iconSize: 16} as const;
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, {paddingTop: statusBarHeight + 44}]}
    >
      <Reader />
      <Cell customStyle={styles.entries}>
        <CellItem
          {...entry}
          icon="staro"
          title={formatMessage({id: 'newInfo.shoucang'})}
          onPress={() => navigation.navigate('Collection', {mode: NEWS})}
        />
        <CellItem
          {...entry}
          icon="clockcircleo"
          title={formatMessage({id: 'newInfo.lishi'})}
          onPress={() => navigation.navigate('HistoryList')}
        />
        <CellItem
          {...entry}
          icon="questioncircleo"
          title={formatMessage({id: 'newInfo.bangzhuxinxi'})}
          onPress={() => navigation.navigate('HelpCenter')}
        />
      </Cell>
    </ScrollView>
  );
}

/** A tap changes the reader's picture; a visitor logs in first. */
const Reader = observer(function Reader() {
  const styles = useStyles(createStyles);
  const {userInfo} = useStores().userStore;
  const {isUploading, onUploadChange} = useLogoUpload();
  const name = userInfo?.name || formatMessage({id: 'newInfo.youke'});
  const reader = (
    <View style={styles.reader}>
      <View style={styles.picture}>{isUploading ? <Spinner /> : <Portrait address={userInfo?.logo} />}</View>
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.phone}>{userInfo?.phone}</Text>
    </View>
  );
  if (!userInfo) return <Tappable onPress={() => dispatch('Login')}>{reader}</Tappable>;
  return (
    <UploadImage
      fileList={NO_FILES}
      onUploadChange={onUploadChange}
      label={`${name} ${formatMessage({id: 'userinfo.changePhoto'})}`}
    >
      {reader}
    </UploadImage>
  );
});

function Portrait({address}: {address: string | undefined}) {
  const styles = useStyles(createStyles);
  if (address) return <PreviewImage source={address} width={SIZE} height={SIZE} borderRadius={SIZE / 2} />;
  return <Picture source={appIcon} style={styles.icon} />;
}

const createStyles = ({colors, fonts, margins}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.field},
    content: {flexGrow: 1, alignItems: 'center', gap: 30},
    reader: {minWidth: 160, alignItems: 'center', gap: margins['margin-xxs']},
    picture: {width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center'},
    icon: {width: SIZE, height: SIZE, borderRadius: SIZE / 2},
    name: {marginTop: margins['margin-xxs'], fontSize: 16, lineHeight: 22, color: fonts.black1},
    phone: {minHeight: 16, fontSize: 12, color: fonts.black3},
    entries: {
      alignSelf: 'stretch',
      flexGrow: 1,
      borderRadius: 0,
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
    },
  });
