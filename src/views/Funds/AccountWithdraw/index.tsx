import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {BottomBar} from '@/components/BottomBar';
import {sendOnce} from '@/components/Dialog/sendOnce';
import {InputScrollView, Toast} from '@/components/kit';
import {Page} from '@/components/Page';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {writeMoney} from '@/services/money';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage, perUnit, withColon} from '@/services/text';
import {useSave} from '@/services/useSave';
import {AmountField} from '../AmountField';
import {typedAmount, usableOf} from '../amounts';
import type {FundsParams} from '../routes';
import {BankCard} from './BankCard';
import {type Payee, usePayee} from './usePayee';

/** Takes money out of an account, to the bank account on record. */
export default function AccountWithdraw({route: {params}}: PageProps<FundsParams, 'AccountWithdraw'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {acccountId, bizUserId, accountBalance} = params;
  const {payee, isLoaded, reload} = usePayee(params);
  const [money, setMoney] = useState('');
  const [error, setError] = useState('');
  const usable = bizUserId ? accountBalance : usableOf(params);

  function editCard() {
    if (bizUserId) {
      navigation.navigate('AccountInfo');
      return;
    }
    const {id, name, account, bank} = payee ?? {};
    navigation.navigate('AccountBindBlamk', {
      ...{_id: id, _name: name, _bankAccount: account, _bankDeposit: bank},
      refresh: reload,
    });
  }

  async function cashOut({name, account, bank}: Payee) {
    if (bizUserId) {
      const reply = await PublicApi.postPayMobileEAccountAllInPayCashOut({money, bankCardNo: account});
      return {...reply, data: formatMessage({id: 'pay.pay.withdrawSuccess'})};
    }
    return PublicApi.postPayMobileAssetAccountCashOut({
      ...{memberAssetAccountId: acccountId, money},
      ...{bankAccountName: name, bankAccount: account, bankName: bank},
    });
  }

  const [withdraw, isSending] = useSave(
    async () => {
      if (money === '') return setError(formatMessage({id: 'pay.balance.withdrawPle'}));
      if (money === '0') return void Toast.show(formatMessage({id: 'pay.balance.withdrawNo'}));
      if (!payee?.account) return void Toast.show(formatMessage({id: 'pay.balance.withdrawPle1'}));
      const {name, account, bank} = payee;
      return sendOnce(() => cashOut({name, account, bank}), {
        content: [bizUserId ?? acccountId, Number(money)],
        look: () =>
          bizUserId
            ? navigation.navigate('EAccountTradingRecord')
            : navigation.navigate('TradingRecord', {acccountId, type: 'WIDTHDRAW'}),
      });
    },
    {
      // An asset account's answer is a text for the user: it has yet to be looked at.
      success: (_, text) => text || formatMessage({id: 'pay.pay.application'}),
      next: 'back',
      after: 1,
    },
  );

  function type(text: string) {
    setMoney(typedAmount(text));
    setError('');
  }

  return (
    <Page title={formatMessage({id: 'pay.btn.withdraw'})}>
      <InputScrollView scrollProps={{contentContainerStyle: styles.content}}>
        <BankCard payee={payee} isEditable={!bizUserId} onEdit={editCard} />
        <AmountField caption="pay.balance.withdraw" value={money} onChange={type} error={error}>
          <View style={styles.usable}>
            <Text style={styles.hint}>
              {withColon(
                perUnit(formatMessage({id: 'pay.balance.canWithdraw'}), formatMessage({id: 'pay.unit.y'})),
              ) + writeMoney(usable)}
            </Text>
            <Tappable hitSlop={12} onPress={() => type(String(usable))}>
              <Text style={styles.all}>{formatMessage({id: 'pay.balance.allWithdraw'})}</Text>
            </Tappable>
          </View>
        </AmountField>
        <Text style={styles.remark}>{formatMessage({id: 'pay.balance.remark'})}</Text>
      </InputScrollView>
      <BottomBar
        buttons={[
          {
            label: formatMessage({id: 'pay.balance.sureWithdraw'}),
            disabled: !isLoaded || Number(money) > usable,
            loading: isSending,
            onPress: withdraw,
          },
        ]}
      />
    </Page>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    usable: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: margins['margin-s'],
    },
    hint: {flexShrink: 1, fontSize: 13, lineHeight: 18, color: fonts.black3},
    all: {fontSize: 13, lineHeight: 18, color: colors.primary},
    remark: {paddingHorizontal: paddings['padding-xs'], fontSize: 12, lineHeight: 18, color: fonts.black3},
  });
