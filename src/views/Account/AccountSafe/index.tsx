import {observer} from 'mobx-react-lite';
import {useEffect} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {Cell, CellItem} from '@/components/Cell';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useOnReturn} from '@/services/useOnReturn';
import {useStores} from '@/stores';
import {askSecurityRecord} from '../securityRecord';
import {ScoreCard} from './ScoreCard';
import {maskName, securityRows} from './securityRows';
import {useOpenRow} from './useOpenRow';

/** How safe the account is, and the ways to whatever protects it. */
export default observer(function AccountSafe() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {userInfo} = useStores().userStore;
  const userId = userInfo?.userId;
  const record = useLoaded(() => (userId ? askSecurityRecord() : undefined), [userId], {
    refreshOnReturn: true,
  });
  const openRow = useOpenRow();

  const askToLogIn = () => {
    if (!userInfo) navigation.navigate('Login');
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: who loses his login here is led to a new one by that call.
  useEffect(askToLogIn, []);
  useOnReturn(askToLogIn);

  return (
    <Page title={formatMessage({id: 'formInfo.accont.title'})}>
      <Loaded of={record}>
        {security => (
          <ScrollView contentContainerStyle={styles.content}>
            <View style={styles.card}>
              <Text style={styles.name}>{maskName(userInfo?.name ?? '')}</Text>
              <View style={styles.promise}>
                <Text style={styles.promiseText}>{formatMessage({id: 'formInfo.accont.promise'})}</Text>
                <Icons type="feather" name="shield" size={13} color={science.colors.primary} />
              </View>
              <ScoreCard score={Number(security.rate) || 0} />
            </View>
            <Cell>
              {securityRows(security).map(row => (
                <CellItem
                  key={row.key}
                  clickable
                  hasArrow
                  customIcon={
                    <Icons type="feather" name={row.icon} size={20} color={science.colors.primary} />
                  }
                  title={row.title}
                  value={row.value}
                  onPress={() => openRow(row)}
                />
              ))}
            </Cell>
          </ScrollView>
        )}
      </Loaded>
    </Page>
  );
});

const createStyles = ({card, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    card: {...card, gap: margins['margin-xs'], padding: paddings['padding-s']},
    name: {fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: fonts.black1},
    promise: {flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: margins['margin-xs']},
    promiseText: {fontSize: 12, lineHeight: 16, color: fonts.black3},
  });
