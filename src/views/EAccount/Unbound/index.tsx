import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {BottomBar} from '@/components/BottomBar';
import {askAndSend} from '@/components/Dialog/askAndSend';
import {Page} from '@/components/Page';
import {PhoneCodeModal} from '@/components/Payment';
import {HEADLINE_GROWTH, type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation, useReplacePage} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import type {EAccountParams} from '../routes';

/** The phone or the bank card that is bound to the e-account, to be released. */
export default function Unbound({route: {params}}: PageProps<EAccountParams, 'Unbound'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const replacePage = useReplacePage();
  const {type, phone = '', bankNo = ''} = params;
  const isPhone = type === 'phone';
  const [isAsking, setIsAsking] = useState(false);

  const [sendCode] = useSave(() =>
    PublicApi.postPayAllInPaySendVerificationCode({phone, verificationCodeType: 6}),
  );
  const [unbindPhone] = useSave(
    (verificationCode: string) => PublicApi.postPayAllInPayUnbindPhone({phone, verificationCode}),
    {
      tell: () => setIsAsking(false),
      // This page would go on showing a number that is no longer bound.
      next: () => replacePage('Bindphone'),
    },
  );
  const unbindCard = () =>
    askAndSend(
      formatMessage({id: 'eAccount.askUnbindCard'}),
      () => PublicApi.postPayAllInPayUnbindBankCard({cardNo: bankNo}),
      {
        success: formatMessage({id: 'eAccount.cardUnbound'}),
        tell: () => navigation.popTo('AccountInfo'),
      },
    );

  return (
    <Page isWhite title={formatMessage({id: 'eAccount.phone'})}>
      <View style={styles.body}>
        <Text style={styles.caption}>
          {formatMessage({id: isPhone ? 'eAccount.currentPhone' : 'eAccount.currentCard'})}
        </Text>
        <Text maxFontSizeMultiplier={HEADLINE_GROWTH} style={styles.number}>
          {isPhone ? `+86 ${phone}` : bankNo}
        </Text>
      </View>
      <BottomBar
        buttons={[
          {
            label: formatMessage({id: isPhone ? 'eAccount.changePhoneNo' : 'eAccount.unbindCard'}),
            onPress: isPhone ? () => setIsAsking(true) : unbindCard,
          },
        ]}
      />
      <PhoneCodeModal
        Modalvisible={isAsking}
        maxLength={5}
        hint={formatMessage({id: 'eAccount.codeSentTo', digits: phone.slice(7, 11)})}
        onResend={sendCode}
        handleFinish={unbindPhone}
        fnClosePhoneCode={() => setIsAsking(false)}
      />
    </Page>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    body: {flex: 1, alignItems: 'center', gap: margins['margin-s'], padding: paddings['padding-xl']},
    caption: {marginTop: margins['margin-xl'], fontSize: 14, color: fonts.black3},
    number: {fontSize: 28, lineHeight: 36, fontWeight: 'bold', textAlign: 'center', color: fonts.black1},
  });
