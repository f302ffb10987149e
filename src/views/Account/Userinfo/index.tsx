import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet} from 'react-native';
import {Cell, CellItem} from '@/components/Cell';
import {Page} from '@/components/Page';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {LogoCard} from './LogoCard';

/** The profile of the logged-in user. Only the picture can be changed here. */
export default function Userinfo() {
  const styles = useStyles(createStyles);
  return (
    <Page title={formatMessage({id: 'userinfo.gerenziliao'})}>
      <ScrollView contentContainerStyle={styles.content}>
        <LogoCard />
        <ProfileRows />
      </ScrollView>
    </Page>
  );
}

const ProfileRows = observer(function ProfileRows() {
  const {userInfo} = useStores().userStore;
  const orNone = (value: string | undefined) => value || formatMessage({id: 'userinfo.zanwu'});
  const phone = [userInfo?.countryCode, userInfo?.phone].filter(Boolean).join(' ');
  return (
    <Cell>
      <CellItem title={formatMessage({id: 'userinfo.bangdingshoujihao'})} value={phone} />
      <CellItem title={formatMessage({id: 'userinfo.dengluzhanghao'})} value={userInfo?.account} />
      <CellItem title={formatMessage({id: 'userinfo.suoshuzuzhiji'})} value={orNone(userInfo?.orgName)} />
      <CellItem title={formatMessage({id: 'userinfo.shenfenzheng'})} value={orNone(userInfo?.idCardNo)} />
      <CellItem title={formatMessage({id: 'userinfo.youxiang'})} value={orNone(userInfo?.mail)} />
    </Cell>
  );
});

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
  });
