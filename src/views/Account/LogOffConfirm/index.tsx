import {observer} from 'mobx-react-lite';
import {useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {CodeLine} from '@/components/CodeLine';
import {type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {forgetEntries} from '@/services/unsent';
import {useSave} from '@/services/useSave';
import {type StackEntry, useStackReset} from '@/services/useStackReset';
import {useStores} from '@/stores';
import {LogOffPage} from '../LogOffPage';
import type {AccountParams} from '../routes';

/** Last step to a closed account: which one it is, and a code from its owner's phone. */
export default observer(function LogOffConfirm({route}: PageProps<AccountParams, 'LogOffConfirm'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {resetRoute} = useStackReset();
  const {userInfo} = useStores().userStore;
  const [smsCode, setSmsCode] = useState('');
  const [fault, setFault] = useState<string>();

  const end = (outcome: StackEntry) =>
    resetRoute({blackList: ['LogOff', 'LogOffReason', 'LogOffConfirm'], addList: [outcome]});
  /** What stands in the way, from the last refusal. */
  const unmet = useRef<AccountParams['LogOffFail']['conditions']>([]);
  const [submit, isSending] = useSave(
    async () => {
      if (!smsCode) return setFault(formatMessage({id: 'login.tips.codePle'}));
      const {reason = ''} = route.params;
      const reply = await PublicApi.postMemberMobileSecurityLogoff({reason, smsCode});
      unmet.current = Array.isArray(reply.data) ? reply.data : [];
      return reply;
    },
    {
      onRefused(why) {
        const conditions = unmet.current;
        if (conditions.length) end({name: 'LogOffFail', params: {conditions}});
        else setFault(why);
      },
      tell: forgetEntries,
      next: () => end({name: 'LogOffSuccess'}),
    },
  );

  const rows = userInfo && [
    {label: formatMessage({id: 'formInfo.logOff.account'}), value: userInfo.account},
    {label: formatMessage({id: 'formInfo.logOff.member'}), value: userInfo.name},
    {label: formatMessage({id: 'formInfo.logOff.phone'}), value: userInfo.phone},
  ];
  return (
    <LogOffPage
      step={3}
      title={formatMessage({id: 'formInfo.logOff.confirm'})}
      buttons={[
        {
          label: formatMessage({id: 'electronicSignature.btn.Previous'}),
          plain: true,
          onPress: () => navigation.goBack(),
        },
        {label: formatMessage({id: 'formInfo.logOff.send'}), loading: isSending, onPress: submit},
      ]}
    >
      <Text style={styles.warning}>{formatMessage({id: 'formInfo.logOff.warning'})}</Text>
      {rows?.map(({label, value}) => (
        <View key={label} style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
      {rows && (
        <CodeLine
          prefix={<Text style={styles.label}>{formatMessage({id: 'confirmOrder.code'})}</Text>}
          placeholder={formatMessage({id: 'shop.other.inputPle'})}
          accessibilityLabel={formatMessage({id: 'confirmOrder.code'})}
          maxLength={6}
          value={smsCode}
          error={fault}
          onChange={code => {
            setSmsCode(code);
            setFault(undefined);
          }}
          send={() => PublicApi.postMemberMobileSecurityLogoffSms()}
        />
      )}
    </LogOffPage>
  );
});

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    warning: {marginBottom: margins['margin-xs'], fontSize: 14, lineHeight: 20, color: colors.fault},
    row: {
      minHeight: 52,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      paddingVertical: paddings['padding-xs'],
      borderBottomWidth: 1,
      borderBottomColor: '#E4E7ED',
    },
    label: {width: 96, fontSize: 14, lineHeight: 20, color: fonts.black3},
    value: {flex: 1, fontSize: 16, lineHeight: 22, color: fonts.black1},
  });
