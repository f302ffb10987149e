import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {FormFrame} from '@/components/FormFrame';
import {designColors, Toast, whenValid} from '@/components/kit';
import {RowForm} from '@/components/RowForm';
import {codeRow} from '@/components/RowForm/codeRow';
import {type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useUnsentForm} from '@/services/useUnsentForm';
import type {EAccountParams} from '../routes';
import {entryTexts, fixedRow, isMissing, sendCode} from '../rows';

type Entry = {name: string; cardNo: string; phone: string; verificationCode: string};

/** Opens a person's e-account, in one step. */
export default function UniversalAuthentication({
  route: {params},
}: PageProps<EAccountParams, 'UniversalAuthentication'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const form = useUnsentForm<Entry>(
    {name: '', cardNo: '', phone: params.phone ?? '', verificationCode: ''},
    {except: 'verificationCode'},
  );

  async function openAccount() {
    const {code, message, data} = await PublicApi.postPayAllInPayGetMemberInfo();
    if (code !== CODE_SUCCESS || !data) {
      if (navigation.isFocused()) Toast.show(message || formatMessage({id: 'common.saveRefused'}));
      return;
    }
    navigation.navigate('AccountDetail', {upperMemberId: '', upperRoleId: '', bizUserId: data.bizUserId});
  }
  const [submit, isBusy] = useSave(
    (entry: Entry) => {
      const isIncomplete = isMissing(entry, [
        ['phone', 'eAccount.phone.missing'],
        ['name', 'eAccount.name.enter'],
        ['cardNo', 'eAccount.idCard.missing'],
        ['verificationCode', 'formInfo.yzm.ple'],
      ]);
      if (isIncomplete) return;
      return PublicApi.postPayAllInPayPersonalCrate({...entry, cardType: 1, verificationCodeType: 9});
    },
    {next: openAccount},
  );

  return (
    <FormFrame
      headerColor={designColors.DESIGN_BLUE}
      title={formatMessage({id: 'pay.btn.Universalaccount'})}
      isBusy={isBusy}
      onSubmit={whenValid(form, submit)}
    >
      <View style={styles.band}>
        <Text accessibilityRole="header" style={styles.heading}>
          {formatMessage({id: 'eAccount.person'})}
        </Text>
      </View>
      <View style={styles.cards}>
        <RowForm
          form={form}
          cards={[
            {
              title: formatMessage({id: 'eAccount.data'}),
              rows: [
                {name: 'name', ...entryTexts('eAccount.name')},
                fixedRow('eAccount.idType', 'eAccount.idCard'),
                {name: 'cardNo', ...entryTexts('eAccount.idNo')},
                fixedRow('eAccount.region', 'eAccount.mainland'),
                {
                  name: 'phone',
                  kind: 'number',
                  disabled: Boolean(params.phone),
                  ...entryTexts('eAccount.phone'),
                },
                codeRow('verificationCode', () => sendCode(form.getValues('phone'))),
              ],
            },
          ]}
        />
      </View>
    </FormFrame>
  );
}

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    band: {
      // Leaves no line of the page's ground below the header.
      marginTop: -1,
      padding: paddings['padding-m'],
      paddingTop: paddings['padding-xs'],
      paddingBottom: paddings['padding-xl'],
      backgroundColor: designColors.DESIGN_BLUE,
    },
    heading: {fontSize: 22, lineHeight: 30, fontWeight: '600', color: '#FFFFFF'},
    cards: {marginTop: -20},
  });
