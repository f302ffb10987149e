import type {StyleProp, ViewStyle} from 'react-native';
import {StyleSheet, Text, View} from 'react-native';
import {Cell, CellItem} from '@/components/Cell';
import {Icons, PullRefreshScroll, Toast} from '@/components/kit';
import {PagedList} from '@/components/PagedList';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import type {Given} from '@/services/route';
import {formatMessage, type TextId} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {usePull} from '@/services/usePull';
import {useStores} from '@/stores';
import {eAccountRecordRow, nameEAccountRecord} from '../EAccountRecordRow';
import {useEAccountRecords} from '../eAccountRecords';
import type {FundsParams, TradeKind} from '../routes';
import {TradeMark} from '../TradeMark';
import {OPERATION_MAP} from '../tradeKinds';
import {askAccount, type ShownAccount} from './accountSource';
import {BalanceCard} from './BalanceCard';

type Props = Given<FundsParams['AccountDetail']> & {scrollStyles?: StyleProp<ViewStyle>};

const RECORD_ROWS: [kind: TradeKind, title: TextId, operation: number][] = [
  ['TRADING', 'pay.record.trade', 3],
  ['WIDTHDRAW', 'pay.record.withdraw', 2],
  ['RECHARGE', 'pay.record.recharge', 1],
];

/** An account with its balance and the way to its records. It is read anew whenever its page comes back into view. */
export function AccountComponent({scrollStyles, account, bizUserId, upperMemberId, upperRoleId}: Props) {
  const {userStore} = useStores();
  const {data, phase, reload} = useLoaded(
    () => askAccount({account, bizUserId, upperMemberId, upperRoleId}, userStore),
    [account, bizUserId, upperMemberId, upperRoleId, userStore],
    {refreshOnReturn: true},
  );
  function retry() {
    Toast.show(formatMessage({id: 'common.zhengzaijiazai'}));
    if (phase !== 'loading') reload();
  }
  const part = {account: data ?? account, reload, retry, style: scrollStyles};
  return bizUserId ? <EAccountRecords bizUserId={bizUserId} {...part} /> : <AssetAccountRecords {...part} />;
}

type PartProps = {
  account: ShownAccount | undefined;
  reload: () => Promise<void>;
  /** For a press that needs the account while it isn't there. */
  retry: () => void;
  style: StyleProp<ViewStyle>;
};

function AssetAccountRecords({account, reload, retry, style}: PartProps) {
  const navigation = usePageNavigation();
  return (
    <PullRefreshScroll {...usePull(reload)} contentContainerStyle={style}>
      <BalanceCard account={account} retry={retry} />
      <Cell customStyle={{marginHorizontal: 8}}>
        {RECORD_ROWS.map(([type, title, operation]) => {
          const {icon, color} = OPERATION_MAP[operation]!;
          return (
            <CellItem
              key={type}
              clickable
              hasArrow
              customIcon={<TradeMark icon={icon} color={color} size={32} />}
              title={formatMessage({id: title})}
              onPress={() =>
                account ? navigation.navigate('TradingRecord', {acccountId: account.id, type}) : retry()
              }
            />
          );
        })}
      </Cell>
    </PullRefreshScroll>
  );
}

function EAccountRecords({account, bizUserId, reload, retry, style}: PartProps & {bizUserId: string}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const records = useEAccountRecords(8, {refreshOnReturn: true});
  return (
    <PagedList
      list={records}
      onPull={reload}
      row={eAccountRecordRow}
      keyOf={nameEAccountRecord}
      endText={formatMessage({id: 'pay.status.noMore'})}
      contentStyle={style}
      head={
        <>
          <BalanceCard account={account} bizUserId={bizUserId} retry={retry} />
          <View style={styles.head}>
            <Text accessibilityRole="header" style={styles.title}>
              {formatMessage({id: 'pay.record.trade'})}
            </Text>
            <Tappable
              hitSlop={12}
              onPress={() => navigation.navigate('EAccountTradingRecord')}
              style={styles.more}
            >
              <Text style={styles.moreText}>{formatMessage({id: 'pay.record.more.btn'})}</Text>
              <Icons name="right" size={12} color={science.fonts.black3} />
            </Tappable>
          </View>
        </>
      }
    />
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    head: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: paddings['padding-s'],
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
      backgroundColor: colors.card,
    },
    title: {fontSize: 16, fontWeight: 'bold', color: fonts.black1},
    more: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs']},
    moreText: {fontSize: 13, color: fonts.black3},
  });
