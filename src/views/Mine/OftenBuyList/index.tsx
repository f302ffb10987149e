import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {PublicApi} from '@/api';
import type {OftenBoughtGoods} from '@/api/types/commodity';
import {Toast} from '@/components/kit';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {SearchBar} from '@/components/SearchBar';
import {science, type Theme, useStyles} from '@/components/theme';
import {useJmpProductDetail} from '@/services/productPage';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useSearch} from '@/services/useSearch';
import {useSecondTap} from '@/services/useSecondTap';
import {useStores} from '@/stores';
import {SHOP_TYPE_ENTERPRISE} from '@/stores/shopTypes';
import {OftenBuyCard} from './OftenBuyCard';

/** Goods that the member buys again and again. */
export default observer(function OftenBuyList() {
  const {accountKey} = useStores().userStore;
  const styles = useStyles(createStyles);
  const {jmpProductDetail} = useJmpProductDetail();
  const [text, setText] = useState('');
  const [keyword, search] = useSearch(undefined);

  /** Goods that are no longer sold only say so. */
  const isSold = ({isPublish}: OftenBoughtGoods) => {
    if (!isPublish) Toast.show(formatMessage({id: 'oftenBuyList.shelf'}));
    return isPublish;
  };
  function open(goods: OftenBoughtGoods) {
    const {priceType, commodityId, name, commodityPic} = goods.commoditySku;
    if (isSold(goods)) jmpProductDetail(priceType, {commodityId, card: {name, picture: commodityPic?.[0]}});
  }
  const unlessSecondTap = useSecondTap();
  const [add] = useSave(
    (goods: OftenBoughtGoods) => {
      if (!isSold(goods)) return undefined;
      const {id: commodityUnitPriceId, minOrder} = goods.commoditySku;
      return unlessSecondTap(String(commodityUnitPriceId), () =>
        PublicApi.postSearchShopPurchaseSaveOrUpdatePurchase(
          {commodityUnitPriceId, count: minOrder || 1},
          {headers: {type: SHOP_TYPE_ENTERPRISE}},
        ),
      );
    },
    {success: formatMessage({id: 'oftenBuyList.success-add'}), keyOf: ({commoditySku}) => commoditySku.id},
  );

  return (
    <Page title={formatMessage({id: 'oftenBuyList.purchase'})}>
      <SearchBar
        clearable
        placeholder={formatMessage({id: 'oftenBuyList.product-name-input'})}
        value={text}
        onChange={setText}
        onSearch={search}
      />
      <PagedList
        ask={current =>
          PublicApi.getProductMobileCommodityGetOftenBuyCommodityList({
            current,
            pageSize: 10,
            name: keyword.text,
          })
        }
        question={[keyword, accountKey]}
        columns={2}
        keyOf={({commoditySku}) => commoditySku?.id}
        row={goods => <OftenBuyCard goods={goods} onOpen={() => open(goods)} onAdd={() => add(goods)} />}
        separator={science.margins['margin-xs']}
        contentStyle={styles.list}
        endText={formatMessage({id: 'oftenBuyList.un-has-more'})}
      />
    </Page>
  );
});

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    list: {padding: paddings['padding-xs']},
  });
