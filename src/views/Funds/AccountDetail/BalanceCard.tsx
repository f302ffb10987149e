import {StyleSheet, Text, View} from 'react-native';
import {AppButton} from '@/components/AppButton';
import {Icons, Toast} from '@/components/kit';
import {NoticeBar} from '@/components/NoticeBar';
import {Tappable} from '@/components/Tappable';
import {HEADLINE_GROWTH, type Theme, useStyles} from '@/components/theme';
import type {Money} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, perUnit, type TextId, withColon} from '@/services/text';
import {amountText, usableOf} from '../amounts';
import type {ShownAccount} from './accountSource';

const FROZEN = 2;

type Props = {
  /** Missing until it has loaded; nothing can be done with it then. */
  account: ShownAccount | undefined;
  /** Of an e-account. */
  bizUserId?: string;
  /** Says that the account is missing, and asks for it once more when it could not be had. */
  retry: () => void;
};

/** What lies on an account, and the ways to put money in and to take it out. */
export function BalanceCard({account, bizUserId, retry}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const inMoney = (label: TextId) => perUnit(formatMessage({id: label}), formatMessage({id: 'pay.unit.y'}));

  // Not known is not nothing.
  const amount = (of: Money) => (account ? amountText(of) : '-');

  function withdraw() {
    if (!account) return retry();
    const {id, memberId, memberRoleId, lockBalance} = account;
    const accountBalance = (bizUserId ? account.usableBalance : account.accountBalance) ?? 0;
    navigation.navigate('AccountWithdraw', {
      ...{acccountId: id, bizUserId, memberId, memberRoleId, accountBalance, lockBalance},
    });
  }
  function recharge() {
    if (!account) return retry();
    navigation.navigate('AccountRecharge', {memberAssetAccountId: account.id, bizUserId});
  }
  const explainLock = () =>
    Toast.show(formatMessage({id: bizUserId ? 'pay.balance.tip' : 'pay.balance.lockNotArrived'}));

  return (
    <>
      {account?.accountStatus === FROZEN && (
        <NoticeBar hasArrow scrollable={false} wrapable>
          {formatMessage({id: 'pay.funds.freeze'})}
        </NoticeBar>
      )}
      <View style={styles.card}>
        <View style={styles.line}>
          <Text style={styles.title}>{formatMessage({id: 'pay.balance.myNum'})}</Text>
          <Tappable hitSlop={12} onPress={withdraw}>
            <Text style={styles.title}>{`${formatMessage({id: 'pay.btn.withdraw'})} >`}</Text>
          </Tappable>
        </View>
        <View style={[styles.line, styles.main]}>
          <View style={styles.amountArea}>
            <Text style={styles.label}>{inMoney('pay.balance.remainder')}</Text>
            <Text maxFontSizeMultiplier={HEADLINE_GROWTH} style={styles.amount}>
              {amount(account && usableOf(account, Boolean(bizUserId)))}
            </Text>
          </View>
          <AppButton round plain type="primary" size="small" onPress={recharge} customStyle={styles.recharge}>
            {formatMessage({id: 'pay.btn.recharge'})}
          </AppButton>
        </View>
        <View style={styles.foot}>
          <View style={styles.column}>
            <Text style={styles.label}>{withColon(inMoney('pay.balance.account'))}</Text>
            <Text style={styles.small}>{amount(account?.accountBalance)}</Text>
          </View>
          <Tappable onPress={explainLock} style={styles.column}>
            <View style={styles.hint}>
              <Text style={styles.label}>{withColon(inMoney('pay.balance.lock'))}</Text>
              <Icons name="questioncircleo" size={14} color="#FFFFFF" />
            </View>
            <Text style={styles.small}>{amount(account?.lockBalance)}</Text>
          </Tappable>
        </View>
      </View>
    </>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      gap: margins['margin-m'],
      margin: margins['margin-xs'],
      padding: paddings['padding-s'],
      borderRadius: 8,
      backgroundColor: colors.primary,
    },
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: margins['margin-s'],
    },
    // A long amount has the line to itself.
    main: {flexWrap: 'wrap'},
    title: {fontSize: 14, lineHeight: 20, color: '#FFFFFF'},
    amountArea: {flexGrow: 1, maxWidth: '100%', gap: margins['margin-xxs']},
    label: {flexShrink: 1, fontSize: 12, lineHeight: 16, color: 'rgba(255, 255, 255, 0.85)'},
    amount: {fontSize: 32, lineHeight: 40, fontWeight: 'bold', color: '#FFFFFF'},
    recharge: {minWidth: 72},
    foot: {
      flexDirection: 'row',
      gap: margins['margin-s'],
      paddingTop: paddings['padding-s'],
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: 'rgba(255, 255, 255, 0.4)',
    },
    column: {flex: 1, gap: margins['margin-xxs']},
    hint: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs']},
    small: {fontSize: 16, lineHeight: 22, fontWeight: '500', color: '#FFFFFF'},
  });
