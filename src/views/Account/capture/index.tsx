import {useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {CodeCountDown} from '@/components/CodeCountDown';
import {CodeInput, type CodeInputHandle} from '@/components/CodeInput';
import {FormPage} from '@/components/FormPage';
import {type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage, joinTexts} from '@/services/text';
import {useSave} from '@/services/useSave';
import type {AccountParams, SecurityChange} from '../routes';
import {PROOFS} from './proofs';

const TEXTS = {
  phone: {title: 'formInfo.confirm.phone', sent: 'formInfo.confirm.phoneSend'},
  email: {title: 'formInfo.confirm.email', sent: 'formInfo.confirm.emailSend'},
  paycode: {title: 'formInfo.password.plePay', sent: undefined},
} as const;

/** The member proves who he is: by a code that he is sent, or by his pay password. Then he may make his change. */
export default function Capture({route}: PageProps<AccountParams, 'capture'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {type, verify} = route.params;
  const {send, check} = PROOFS[type][verify.name];
  const {title, sent} = TEXTS[verify.name];

  const changes: Record<SecurityChange, () => void> = {
    password: () => navigation.replace('Password'),
    email: () => navigation.replace('Email'),
    phone: () => navigation.replace('Phone', {type: 'phone'}),
  };
  const [prove, isChecking] = useSave(check, {looksUp: true, next: changes[type]});
  const [isSent, setIsSent] = useState(false);
  const boxes = useRef<CodeInputHandle>(null);
  const [ask] = useSave(() => send?.(), {
    success: formatMessage({id: 'formInfo.code.sendSuccess'}),
    tell() {
      setIsSent(true);
      // The button has taken the keyboard away.
      boxes.current?.focus();
    },
  });

  return (
    <FormPage title={formatMessage({id: title})} isBusy={isChecking}>
      {sent && (
        <Text accessibilityLiveRegion="polite" style={styles.sent}>
          {isSent ? `${formatMessage({id: sent})} ${verify.value}` : verify.value}
        </Text>
      )}
      <CodeInput ref={boxes} autoFocus isEncrypt={!send} onFinish={code => prove(code)} />
      <View style={styles.again}>
        {send && (
          <CodeCountDown
            beforeGetCode={ask}
            render={count =>
              count
                ? joinTexts(count, formatMessage({id: 'formInfo.yzm.sendAgain'}))
                : formatMessage({id: 'formInfo.yzm.get'})
            }
          />
        )}
      </View>
      <Text accessibilityRole="button" onPress={() => navigation.goBack()} style={styles.other}>
        {formatMessage({id: 'formInfo.yzm.new'})}
      </Text>
    </FormPage>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    sent: {marginBottom: margins['margin-m'], fontSize: 14, lineHeight: 20, color: fonts.black3},
    again: {minHeight: 20, marginTop: margins['margin-l'], alignItems: 'flex-start'},
    other: {
      alignSelf: 'center',
      marginTop: margins['margin-xl'],
      padding: paddings['padding-s'],
      fontSize: 14,
      lineHeight: 20,
      color: colors.primary,
    },
  });
