import {useState} from 'react';
import {FlatList, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {SelfMall} from '@/api/types/mall';
import {Header} from '@/components/Header';
import {Button} from '@/components/kit';
import {LoadingIcon} from '@/components/LoadingIcon';
import {NetworkRetry} from '@/components/NetworkRetry';
import {useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSubmit} from '@/services/useSubmit';
import {useStores} from '@/stores';
import type {MallChoiceParams} from '../routes';
import {MerchantRow} from './MerchantRow';
import createStyles from './styles';

const keyOf = (merchant: SelfMall) => String(merchant.memberId);

/** The buyer chooses the merchant to shop with inside a self-operated mall. */
export default function ShopAndSiteList({route}: PageProps<MallChoiceParams, 'ShopAndSiteList'>) {
  const {siteInfo} = route.params;
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {userStore, templateStore} = useStores();
  const [choice, setChoice] = useState<SelfMall>();
  const {data, phase, reload} = useLoaded(
    () => PublicApi.getTemplateMobileShopMobileSelfBusinessShopList({shopId: String(siteInfo.id)}),
    [siteInfo.id],
  );
  const merchants = data ?? [];
  const chosen = choice ?? merchants[0];

  const [enter, isEntering] = useSubmit(async () => {
    if (!chosen) return;
    const {id, shopRuleDetailId: shopId, logoUrl: shopLogo} = chosen;
    templateStore.resetSelfMallDesignConfig();
    await userStore.setShopAndSite({...siteInfo, id, shopId, shopLogo}, chosen);
    navigation.navigate('BottomNavigation', {screen: 'Home'});
  });

  return (
    <View style={styles.page}>
      <Header statusBar hasLeft={false} />
      <Text accessibilityRole="header" style={styles.title}>
        {formatMessage({id: 'common.qingxuanzeziyingshangjia'})}
      </Text>
      <NetworkRetry isTimeout={phase === 'failed'} onRetry={reload}>
        <FlatList
          accessibilityRole="radiogroup"
          style={styles.list}
          contentContainerStyle={styles.rows}
          data={merchants}
          extraData={chosen}
          keyExtractor={keyOf}
          ListEmptyComponent={
            phase === 'loading' ? <LoadingIcon size={24} customStyle={styles.loading} /> : null
          }
          renderItem={({item}) => (
            <MerchantRow
              merchant={item}
              isChosen={item.memberId === chosen?.memberId}
              onChoose={() => setChoice(item)}
            />
          )}
        />
      </NetworkRetry>
      <View style={styles.foot}>
        <Button block disabled={!chosen || isEntering} onPress={enter} style={styles.button}>
          {formatMessage({id: 'common.queding'})}
        </Button>
      </View>
    </View>
  );
}
