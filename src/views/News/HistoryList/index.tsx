import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import type {NewsRecord} from '@/api/types/content';
import {Header} from '@/components/Header';
import {PagedList} from '@/components/PagedList';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {NewInfoItem} from '../NewInfoItem';

/** What the reader has read, the last article first. */
export default observer(function HistoryList() {
  const styles = useStyles(createStyles);
  const {accountKey} = useStores().userStore;
  return (
    <View style={styles.page}>
      <Header statusBar title={formatMessage({id: 'newInfo.lishi'})} />
      <PagedList
        ask={() => PublicApi.getManageMobileInformationMobileHistory()}
        // A visitor has to log in first.
        question={[accountKey]}
        row={newsRow}
        separator={1}
        endText=""
        canPull={false}
      />
    </View>
  );
});

const newsRow = (news: NewsRecord) => <NewInfoItem Item={news} />;

const createStyles = ({colors}: Theme) => StyleSheet.create({page: {flex: 1, backgroundColor: colors.field}});
