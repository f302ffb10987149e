import {observer} from 'mobx-react-lite';
import {Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {Button} from '@/components/kit';
import {useStyles} from '@/components/theme';
import {useStores} from '@/stores';
import createStyles from './styles';
import {useAuthRouter} from './useAuthRouter';
import {useQueryRequest} from './useQueryRequest';

/** The theme, the request cache, the permitted pages and a store. */
export const CacheTrial = observer(function CacheTrial() {
  const styles = useStyles(createStyles);
  const {userStore} = useStores();
  const {isAuth, writeAuthStorage} = useAuthRouter();
  const register = useQueryRequest(
    'register',
    PublicApi.getMemberMenuRegisterType,
    {enabled: true, retry: 1},
    {},
  );

  return (
    <>
      <View style={styles.band}>
        <Text style={styles.bandText}>使用了主题的模块</Text>
      </View>
      <Text style={styles.text}>{register.status}</Text>
      <Text style={styles.text}>{isAuth ? '当前有权限' : '没有权限'}</Text>
      {register.isIdle && <Text style={styles.text}>isIdle</Text>}
      {register.isStale && <Text style={styles.text}>old Data</Text>}
      <Text style={styles.text}>{userStore.username}</Text>
      <Button
        block
        onPress={() => {
          register.refetch();
          userStore.setUserName('林晓');
        }}
      >
        改变username
      </Button>
      <Button block onPress={register.remove}>
        清除缓存
      </Button>
      <Button block onPress={() => writeAuthStorage(['Test', 'Home'])}>
        设置权限
      </Button>
      <Text style={styles.text}>{register.isFetching ? 'loading' : 'over'}</Text>
    </>
  );
});
