import {useState} from 'react';
import {Keyboard, StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {BottomBar} from '@/components/BottomBar';
import {ChoiceRows} from '@/components/ChoiceSheet';
import {InputScrollView, Toast} from '@/components/kit';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {Page} from '@/components/Page';
import {PayWayIcon, PhoneCodeModal} from '@/components/Payment';
import {PriceText} from '@/components/Price';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {AmountField} from '../AmountField';
import {mayBecomeAmount, rechargeFault, settledAmount, typedAmount} from '../amounts';
import type {FundsParams} from '../routes';
import {BottomConfirmSheet} from './BottomConfirmSheet';
import {useAssetRecharge, useEAccountRecharge} from './useRecharge';
import {offeredWays, type RechargeWayId, WECHAT} from './ways';

/** Puts money on an account: an amount, then the way to pay it. */
export default function AccountRecharge({route}: PageProps<FundsParams, 'AccountRecharge'>) {
  const styles = useStyles(createStyles);
  const {memberAssetAccountId, bizUserId} = route.params;
  const isEAccount = Boolean(bizUserId);
  const [amount, setAmount] = useState('');
  const [error, setError] = useState('');
  const [isPaying, setIsPaying] = useState(false);
  const [chosen, setChosen] = useState<RechargeWayId>();

  const member = useLoaded(
    () => (isEAccount ? PublicApi.postPayAllInPayGetMemberInfo() : undefined),
    [isEAccount],
    // Perhaps with the phone that was missing.
    {refreshOnReturn: true},
  );
  const offered = useLoaded(
    () => (isEAccount ? PublicApi.getPayMobileEAccountAllInPayGetRechargeType() : undefined),
    [isEAccount],
  );
  const ways = isEAccount ? offeredWays(offered.data) : [WECHAT];
  // Only ways that the gateway has named are chosen by themselves.
  const way = chosen ?? (isEAccount && offered.phase !== 'ready' ? undefined : ways[0].id);

  const [rechargeAsset, isAssetSending] = useAssetRecharge(memberAssetAccountId);
  const eAccount = useEAccountRecharge({member: member.data, closeSheet: () => setIsPaying(false)});

  function type(text: string) {
    const typed = typedAmount(text);
    const isAmount = mayBecomeAmount(typed);
    if (isAmount) setAmount(typed);
    setError(isAmount ? '' : formatMessage({id: 'pay.balance.correctPle'}));
  }
  function goOn() {
    const fault = rechargeFault(amount);
    if (fault === 'pay.balance.correctPle') return setError(formatMessage({id: fault}));
    if (fault) return Toast.show(formatMessage({id: fault}));
    Keyboard.dismiss();
    setIsPaying(true);
  }
  const pay = () => (isEAccount ? eAccount.submit(Number(amount), way) : rechargeAsset(Number(amount)));

  return (
    <Page title={formatMessage({id: 'pay.btn.recharge'})}>
      <InputScrollView scrollProps={{contentContainerStyle: styles.content}}>
        <AmountField
          caption="pay.balance.recharge"
          value={amount}
          onChange={type}
          onBlur={() => setAmount(settledAmount)}
          error={error}
        />
      </InputScrollView>
      <BottomBar buttons={[{label: formatMessage({id: 'pay.btn.next'}), onPress: goOn}]} />
      <BottomConfirmSheet
        title={formatMessage({id: 'pay.balance.selWay'})}
        visible={isPaying}
        isBusy={isAssetSending || eAccount.isSending}
        onConfirm={pay}
        onClose={() => setIsPaying(false)}
      >
        <View style={styles.amount}>
          <Text style={styles.caption}>{formatMessage({id: 'pay.balance.recharge'})}</Text>
          <PriceText amount={amount} size={32} />
        </View>
        <ChoiceRows
          rows={ways}
          option={({id, name, mark}) => ({
            value: id,
            label: formatMessage({id: name}),
            icon: <PayWayIcon mark={mark} />,
          })}
          value={way}
          onChoose={({id}) => setChosen(id)}
        />
      </BottomConfirmSheet>
      <PhoneCodeModal
        Modalvisible={eAccount.trade !== undefined}
        maxLength={6}
        hint={formatMessage({id: 'formInfo.yzm.send'})}
        isSent
        onResend={eAccount.resend}
        handleFinish={eAccount.confirm}
        fnClosePhoneCode={eAccount.giveUp}
      />
      <LoadingOverlay />
    </Page>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {padding: paddings['padding-xs']},
    amount: {alignItems: 'center', gap: margins['margin-xxs'], paddingVertical: paddings['padding-s']},
    caption: {fontSize: 12, color: fonts.black3},
  });
