import {observer} from 'mobx-react-lite';
import {StyleSheet} from 'react-native';
import {PublicApi} from '@/api';
import {Page} from '@/components/Page';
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
    <Page title={formatMessage({id: 'shop.integral.my'})}>
      <PagedList
        ask={current => PublicApi.getMemberMobileLrcRightPage({current: String(current), pageSize: '10'})}
        question={[accountKey]}
        keyOf={({validateId, memberId}) => `${memberId} ${validateId}`}
        row={accountRow}
        separator={science.margins['margin-s']}
        contentStyle={styles.list}
      />
    </Page>
  );
});

const accountRow = (account: PointsAccount, index: number) => <AccountCard account={account} place={index} />;

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    list: {padding: paddings['padding-s'], paddingBottom: 0},
  });
