import {useState} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {BusyBox} from '@/components/BusyBox';
import {Input, InputScrollView, Toast} from '@/components/kit';
import {MainButton} from '@/components/MainButton';
import {Page} from '@/components/Page';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSubmit} from '@/services/useSubmit';
import type {MallChoiceParams} from '../routes';
import {useEnterChannel} from '../useEnterChannel';

const LONGEST_CODE = 20;

/** Joins a channel with the code that it has given out. */
export default function JoinCode({route}: PageProps<MallChoiceParams, 'JoinCode'>) {
  const styles = useStyles(createStyles);
  const enter = useEnterChannel(route.params.siteInfo);
  const [inviteCode, setInviteCode] = useState('');
  const [join, isJoining] = useSubmit(async () => {
    if (!inviteCode.trim()) {
      Toast.show(formatMessage({id: 'joinCode.ple_write.Invitation'}));
      return;
    }
    const {code, data} = await PublicApi.getTemplateMobileMemberChannelMobileFindByInviteCode({inviteCode});
    // The request layer has told why the gateway refused.
    if (code === CODE_SUCCESS && data) return () => enter(data);
  });
  return (
    <Page title={formatMessage({id: 'joinCode.league.channel'})}>
      <InputScrollView>
        <Image
          accessible={false}
          source={require('@assets/images/join_channel.jpg')}
          resizeMode="cover"
          style={styles.picture}
        />
        <View style={styles.card}>
          <Text style={styles.hint}>{formatMessage({id: 'joinCode.ple_.Invitation6'})}</Text>
          <Input
            value={inviteCode}
            onChange={setInviteCode}
            maxLength={LONGEST_CODE}
            placeholder={formatMessage({id: 'joinCode.ple_.Invitation'})}
            autoCapitalize="none"
            autoCorrect={false}
            onSubmitEditing={join}
            itemProps={{style: styles.line}}
            style={styles.input}
          />
          <MainButton onPress={join}>{formatMessage({id: 'joinCode.league.i_want'})}</MainButton>
        </View>
      </InputScrollView>
      <BusyBox visible={isJoining} />
    </Page>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    picture: {width: '100%', height: 260},
    card: {
      marginTop: -40,
      marginHorizontal: margins['margin-s'],
      marginBottom: margins['margin-l'],
      padding: paddings['padding-l'],
      borderRadius: 8,
      backgroundColor: colors.background,
    },
    hint: {
      marginBottom: margins['margin-m'],
      fontSize: 14,
      lineHeight: 20,
      textAlign: 'center',
      color: fonts.black2,
    },
    line: {borderBottomWidth: 0},
    input: {height: 48, borderRadius: 8, textAlign: 'center', backgroundColor: colors.field},
  });
