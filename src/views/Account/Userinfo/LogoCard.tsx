import {observer} from 'mobx-react-lite';
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {Avatar} from '@/components/Avatar';
import {Spinner} from '@/components/kit';
import {spacing, type Theme, useStyles} from '@/components/theme';
import {UploadImage} from '@/components/UploadImage';
import {formatMessage} from '@/services/text';
import {useLogoUpload} from '@/services/useLogoUpload';
import {useStores} from '@/stores';

const NO_FILES: [] = [];

/** Who the user is, with his picture. A tap lets him choose another one. */
export const LogoCard = observer(function LogoCard() {
  const styles = useStyles(createStyles);
  const {userInfo} = useStores().userStore;
  const {isUploading, onUploadChange} = useLogoUpload();
  const width = useWindowDimensions().width - 2 * spacing['padding-xs'];
  return (
    <UploadImage
      fileList={NO_FILES}
      onUploadChange={onUploadChange}
      label={[userInfo?.name, userInfo?.orgName, formatMessage({id: 'userinfo.changePhoto'})]
        .filter(Boolean)
        .join(' ')}
    >
      <View style={[styles.card, {width}]}>
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text style={styles.name}>{userInfo?.name}</Text>
            {userInfo?.jobTitle ? <Text style={styles.job}>{userInfo.jobTitle}</Text> : null}
          </View>
          <Text style={styles.organisation}>{userInfo?.orgName}</Text>
        </View>
        <View style={styles.logo}>{isUploading ? <Spinner /> : <Avatar logo={userInfo?.logo} />}</View>
      </View>
    </UploadImage>
  );
});

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      ...card,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
    },
    texts: {flex: 1, gap: margins['margin-xs']},
    line: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: margins['margin-xs']},
    name: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: fonts.black1},
    job: {
      paddingHorizontal: paddings['padding-xxs'],
      borderRadius: 2,
      overflow: 'hidden',
      fontSize: 12,
      lineHeight: 18,
      color: colors.primary,
      backgroundColor: '#E4F7EF',
    },
    organisation: {fontSize: 14, color: fonts.black3},
    logo: {width: 48, height: 48, alignItems: 'center', justifyContent: 'center'},
  });
