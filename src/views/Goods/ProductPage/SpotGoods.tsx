import {observer} from 'mobx-react-lite';
import {useRef} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import type {SkuPopupHandle} from '@/components/SkuPopup';
import {type Theme, useStyles} from '@/components/theme';
import {priceFormat} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {ACTIVITY_SECKILL_NUMBER} from '@/services/order/activityKinds';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useSecondTap} from '@/services/useSecondTap';
import {useSubmit} from '@/services/useSubmit';
import {useStores} from '@/stores';
import {quantityRefusal} from './checkQuantity';
import {BasicInfoCard} from './frame/BasicInfoCard';
import {type MainButton, MainButtons} from './frame/MainButtons';
import {orderLinesOf} from './orderLine';
import {ProductFrame} from './ProductFrame';
import {HistoricalBar} from './priceHistory/HistoricalBar';
import {SkuPanel} from './SkuPanel';
import {SeckillWrap} from './seckill/SeckillWrap';
import {Promotions} from './sections/Promotions';
import {SetMeals} from './sections/SetMeals';
import type {SkuRecord} from './skus';
import {useCartName} from './useCartName';
import type {Product} from './useProductDetail';
import {useSkuPanel} from './useSkuPanel';

const ORDINARY = 1;
const FLASH_SALE = 3;

type Operation = 'add' | 'buyNow';

/** Goods at a price: into the purchase list, or bought at once. */
export const SpotGoods = observer(function SpotGoods({product}: {product: Product}) {
  const {purchaseOrderStore} = useStores();
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {cartAddName, cartType} = useCartName();
  const panel = useSkuPanel<Operation | 'both'>('buyNow');
  const popup = useRef<SkuPopupHandle>(null);
  /** Opened for both, the panel has a button for each. */
  const pressed = useRef<Operation>('buyNow');
  const {marketingCampaign, productInfo, prices, delivery} = product;

  const unlessSecondTap = useSecondTap();
  const [add] = useSave(
    (sku: SkuRecord) => unlessSecondTap(`${sku.skuId} ${sku.quantity}`, () => addToList(sku, product)),
    {success: formatMessage({id: 'stocksSourcing.yichenggongtianjia', cartType})},
  );
  const [confirm, isSending, sending] = useSubmit(
    async (sku: SkuRecord, operation: Operation) => {
      if (!panel.isMember()) return;
      if (!sku.stockNum) {
        Toast.show(formatMessage({id: 'stocksSourcing.zanwukucun，'}));
        return;
      }
      const refusal = marketingCampaign && (await quantityRefusal(operation, sku, product));
      return panel.unlessClosed(() => {
        if (refusal) return Toast.show(refusal);
        if (operation === 'add') return add(sku);
        purchaseOrderStore.setShopMessageStore(orderLinesOf(product));
        navigation.navigate('ConfirmOrder');
      });
    },
    (_sku, operation) => operation,
  );

  const buttonOf = (key: Operation, label: string, press: (operation: Operation) => void): MainButton => ({
    key,
    label,
    type: key === 'add' ? 'elegant' : 'primary',
    disabled: !delivery.isDeliverable,
    loading: sending.has(key) || (panel.visible && product.isPricing),
    onPress: () => press(key),
  });
  const buttons = (press: (operation: Operation) => void) => [
    buttonOf('add', cartAddName, press),
    buttonOf('buyNow', formatMessage({id: 'stocksSourcing.lijigoumai'}), press),
  ];

  const isOnFlashSale = marketingCampaign
    ? Boolean(marketingCampaign.seckillStartTime)
    : product.arrival.activityType === ACTIVITY_SECKILL_NUMBER;
  return (
    <ProductFrame
      product={product}
      sharedPage="StocksSourcingDetail"
      head={
        <>
          {isOnFlashSale && <SeckillWrap product={product} />}
          <BasicInfoCard
            data={productInfo}
            price={!marketingCampaign?.seckillStartTime && <PriceLine product={product} />}
            foot={<HistoricalBar product={product} />}
          />
        </>
      }
      offers={<Promotions product={product} />}
      more={<SetMeals product={product} />}
      buttons={buttons(panel.open)}
      onChoose={() => panel.open('both')}
    >
      <SkuPanel
        product={product}
        ref={popup}
        visible={panel.visible}
        onClose={panel.onClose}
        productInfo={{...productInfo, ...prices}}
        onConfirm={sku => confirm(sku, panel.purpose === 'both' ? pressed.current : panel.purpose)}
        confirmLoading={isSending || product.isPricing}
        customRenderActions={
          panel.purpose === 'both' && (
            <View style={styles.actions}>
              <MainButtons
                product={product}
                buttons={buttons(operation => {
                  pressed.current = operation;
                  popup.current?.onConfirm();
                })}
              />
            </View>
          )
        }
      />
    </ProductFrame>
  );
});

/** The gateway keeps the purchase list. */
function addToList({skuId, quantity, commodityUnitPriceAndPicId}: SkuRecord, {source, isSeckillOn}: Product) {
  const {isStoreGoods, channelMemberId, shopType} = source;
  const options = {headers: {type: shopType}};
  if (isStoreGoods) {
    return PublicApi.postSearchShopPurchaseSaveOrUpdatePurchase(
      {
        commodityUnitPriceId: skuId,
        count: quantity,
        purchaseCommodityType: isSeckillOn ? FLASH_SALE : ORDINARY,
      },
      options,
    );
  }
  return PublicApi.postSearchMobileShopPurchaseChannelSaveOrUpdatePurchase(
    {
      commodityUnitPriceId: commodityUnitPriceAndPicId ?? skuId,
      channelCommodityUnitPriceId: skuId,
      count: quantity,
      channelMemberId,
    },
    options,
  );
}

const amount = (price: number) => `${formatMessage({id: 'common.unit$'})} ${priceFormat(price) || '0.00'}`;

function PriceLine({product: {prices, productInfo}}: {product: Product}) {
  const styles = useStyles(createStyles);
  const {activePrive, originalPrice, aboutPrice} = prices;
  return (
    <View style={styles.line}>
      <Text style={styles.price}>{amount(activePrive || originalPrice)}</Text>
      {Boolean(productInfo?.unitName) && <Text style={styles.aside}>/{productInfo?.unitName}</Text>}
      {aboutPrice > 0 && (
        <Text style={styles.aside}>
          {`${formatMessage({id: 'stocksSourcing.zheheyue¥'})} ${priceFormat(aboutPrice)}`}
          {Boolean(productInfo?.subUnitName) && `/${productInfo?.subUnitName}`}
        </Text>
      )}
      {activePrive > 0 && (
        <Text style={[styles.aside, styles.listed]}>
          {formatMessage({id: 'stocksSourcing.dingjia'})}{' '}
          <Text style={styles.struck}>{amount(productInfo?.min ?? 0)}</Text>
        </Text>
      )}
    </View>
  );
}

const createStyles = ({colors, fonts, margins}: Theme) =>
  StyleSheet.create({
    actions: {flexDirection: 'row', gap: margins['margin-xs']},
    line: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: margins['margin-xxs']},
    price: {fontSize: 20, lineHeight: 28, fontWeight: '600', color: colors.promotion},
    aside: {fontSize: 12, color: fonts.black3},
    listed: {marginLeft: 'auto'},
    struck: {textDecorationLine: 'line-through'},
  });
