import {useState} from 'react';
import {Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {Empty} from '@/components/Empty';
import {Button} from '@/components/kit';
import {NetworkRetry} from '@/components/NetworkRetry';
import {useBackKey} from '@/components/Overlay/useBackKey';
import {Page} from '@/components/Page';
import {useStyles} from '@/components/theme';
import {installedApp} from '@/platform/installedApp';
import {ENVIRONMENT} from '@/services/constants';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSubmit} from '@/services/useSubmit';
import {useStores} from '@/stores';
import {kindsOf, mallOfKind} from '../malls';
import {MallKinds, MallKindsPlaceholder} from './MallKinds';
import createStyles from './styles';
import {useEnterMall} from './useEnterMall';

const loadSites = () =>
  PublicApi.getTemplateMobileShopMobileAppShopTypeSelect({environment: String(ENVIRONMENT.APP)});

/** The buyer chooses the kind of mall to shop in. */
export default function ShopAndSite() {
  const styles = useStyles(createStyles);
  const {userStore} = useStores();
  const [kind, setKind] = useState(() => userStore.shopAndSite?.shopType ?? 0);
  const {data: sites, phase, reload} = useLoaded(loadSites, []);
  const site = sites?.[0];
  const kinds = kindsOf(site);
  const mall = mallOfKind(site, kind);
  const enterMall = useEnterMall();
  // The main tabs beneath have nothing to show without a mall.
  useBackKey(userStore.shopAndSite ? undefined : installedApp.exit);
  const [enter, isEntering] = useSubmit(async () => {
    if (mall) await enterMall(mall);
  });

  return (
    <Page isWhite hasLeft={Boolean(userStore.shopAndSite)}>
      <View style={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {formatMessage({id: 'common.xuanzejinrudeshangdian'})}
        </Text>
        <Text style={styles.subtitle}>{formatMessage({id: 'common.womenweinitigongduoshang'})}</Text>
        <View style={styles.body}>
          <NetworkRetry isTimeout={phase === 'failed'} onRetry={reload}>
            {phase === 'loading' && <MallKindsPlaceholder />}
            {phase === 'ready' && <MallKinds kinds={kinds} chosen={kind} onChoose={setKind} />}
            {phase === 'ready' && !kinds.length && (
              <Empty description={formatMessage({id: 'other.info.no_any'})} />
            )}
          </NetworkRetry>
        </View>
        <Button block disabled={!mall || isEntering} onPress={enter} style={styles.button}>
          {formatMessage({id: 'common.jinrushangcheng'})}
        </Button>
      </View>
    </Page>
  );
}
