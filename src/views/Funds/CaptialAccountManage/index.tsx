import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {AssetAccount} from '@/api/types/account';
import {Badge} from '@/components/Badge';
import {Icons} from '@/components/kit';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, withColon} from '@/services/text';
import {amountText, usableOf} from '../amounts';
import {StatusMap} from '../tradeKinds';

const PAGE_SIZE = 6;

/** All balance accounts that the member has, with the platform and with others. */
export default function CaptialAccountManage() {
  const styles = useStyles(createStyles);
  return (
    <Page title={formatMessage({id: 'pay.funds.manage'})}>
      <PagedList
        ask={current => PublicApi.getPayMobileAssetAccountGetAssetAccountList({current, pageSize: PAGE_SIZE})}
        question={[]}
        pageSize={PAGE_SIZE}
        refreshOnReturn
        row={accountCard}
        separator={8}
        contentStyle={styles.list}
      />
    </Page>
  );
}

const accountCard = (account: AssetAccount) => <AccountCard account={account} />;

function AccountCard({account}: {account: AssetAccount}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const status = StatusMap[account.accountStatus];
  return (
    <Tappable onPress={() => navigation.navigate('AccountDetail', {account})} style={styles.card}>
      <View style={styles.head}>
        <View style={styles.mark}>
          <Icons name="wallet" size={14} color="#FFFFFF" />
        </View>
        <Text numberOfLines={2} style={styles.name}>
          {account.parentMemberName}
        </Text>
        {status && <Badge color={status.color} text={formatMessage({id: status.text})} />}
      </View>
      <Text style={styles.label}>{withColon(formatMessage({id: 'pay.balance.available'}))}</Text>
      <Text style={styles.amount}>{formatMessage({id: 'common.unit$'}) + amountText(usableOf(account))}</Text>
    </Tappable>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    list: {padding: paddings['padding-xs']},
    card: {...card, padding: paddings['padding-s']},
    head: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      marginBottom: margins['margin-s'],
    },
    mark: {
      width: 24,
      height: 24,
      borderRadius: 12,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.primary,
    },
    name: {flex: 1, fontSize: 15, fontWeight: 'bold', color: fonts.black1},
    label: {fontSize: 12, color: fonts.black3},
    amount: {
      marginTop: margins['margin-xxs'],
      fontSize: 24,
      lineHeight: 32,
      fontWeight: 'bold',
      color: fonts.black1,
    },
  });
