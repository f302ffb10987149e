import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import {Header} from '@/components/Header';
import {PagedList} from '@/components/PagedList';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {AccountCard, type PointsAccount} from './AccountCard';

/** The member's points: one account with the platform, and one with each supplier that gives points. */
export default observer(function MyIntegral() {
  const {accountKey} = useStores().userStore;
  const styles = useStyles(createStyles);
  return (
    <View style={styles.page}>
      <Header statusBar title={formatMessage({id: 'shop.integral.my'})} />
      <PagedList
        ask={current => PublicApi.getMemberMobileLrcRightPage({current: String(current), pageSize: '10'})}
        question={[accountKey]}
        keyOf={({validateId, memberId}) => `${memberId} ${validateId}`}
        row={accountRow}
        separator={science.margins['margin-s']}
        contentStyle={styles.list}
      />
    </View>
  );
});

const accountRow = (account: PointsAccount, index: number) => <AccountCard account={account} place={index} />;

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    list: {padding: paddings['padding-s'], paddingBottom: 0},
  });
