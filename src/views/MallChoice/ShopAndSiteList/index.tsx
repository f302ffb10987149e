import {useState} from 'react';
import {Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {SelfMall} from '@/api/types/mall';
import {Button} from '@/components/kit';
import {LoadingIcon} from '@/components/LoadingIcon';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {usePagedList} from '@/services/usePagedList';
import {useSubmit} from '@/services/useSubmit';
import {useStores} from '@/stores';
import type {MallChoiceParams} from '../routes';
import {MerchantRow} from './MerchantRow';
import createStyles from './styles';

/** The buyer chooses the merchant to shop with inside a self-operated mall. */
export default function ShopAndSiteList({route}: PageProps<MallChoiceParams, 'ShopAndSiteList'>) {
  const {siteInfo} = route.params;
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {userStore, templateStore} = useStores();
  const [choice, setChoice] = useState<SelfMall>();
  const list = usePagedList(
    () => PublicApi.getTemplateMobileShopMobileSelfBusinessShopList({shopId: String(siteInfo.id)}),
    [siteInfo.id],
  );
  const {currentSelfMallInfo: current} = userStore;
  const chosen = choice ?? list.rows[0];

  const [enter, isEntering] = useSubmit(async () => {
    if (!chosen) return;
    const {id, shopRuleDetailId: shopId, logoUrl: shopLogo} = chosen;
    templateStore.resetSelfMallDesignConfig();
    // The name may be that of a mall of the last merchant's own.
    const isOfMerchant = siteInfo.shopName === current?.name;
    const shopName = (isOfMerchant && chosen.name) || siteInfo.shopName;
    await userStore.setShopAndSite({...siteInfo, id, shopId, shopLogo, shopName}, chosen);
    navigation.navigate('BottomNavigation', {screen: 'Home'});
  });

  return (
    <Page isWhite>
      <Text accessibilityRole="header" style={styles.title}>
        {formatMessage({id: 'common.qingxuanzeziyingshangjia'})}
      </Text>
      <PagedList
        accessibilityRole="radiogroup"
        list={list}
        row={merchant => (
          <MerchantRow
            merchant={merchant}
            isChosen={merchant.memberId === chosen?.memberId}
            onChoose={() => setChoice(merchant)}
          />
        )}
        keyOf={({memberId}) => memberId}
        separator={12}
        placeholder={<LoadingIcon size={24} customStyle={styles.loading} />}
        endText=""
        style={styles.list}
        contentStyle={styles.rows}
      />
      {chosen && (
        <View style={styles.foot}>
          <Button block disabled={isEntering} onPress={enter} style={styles.button}>
            {formatMessage({id: 'common.queding'})}
          </Button>
        </View>
      )}
    </Page>
  );
}
