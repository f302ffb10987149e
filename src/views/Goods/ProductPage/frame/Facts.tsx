import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import {type Theme, useStyles} from '@/components/theme';
import {DELIVERY_TYPE_TEXT, type DeliveryType} from '@/services/order/constants';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {StockAddressCell} from '../deliveryTo/StockAddressCell';
import {StockAddressPopup} from '../deliveryTo/StockAddressPopup';
import type {Product} from '../useProductDetail';
import {Bookshelf} from './Bookshelf';
import {TaxesCell, TaxesPopup} from './Taxes';

type Props = {product: Product; onChoose: () => void};

/** What is chosen of the goods, and how they get to the buyer. */
export function Facts({product, onChoose}: Props) {
  const styles = useStyles(createStyles);
  const {productInfo, settings, groups, currentSku, prices, delivery} = product;
  const [opened, setOpened] = useState<'address' | 'taxes'>();
  const close = () => setOpened(undefined);
  if (!productInfo) return null;

  const {minOrder, unitName, logistics, isCrossBorder, taxRate = 0} = productInfo;
  const sendCycle = Number(productInfo.sendCycle ?? 0);
  const deliveryText = DELIVERY_TYPE_TEXT[logistics?.deliveryType as DeliveryType];
  const tax = {crossBorder: isCrossBorder, taxes: taxRate, price: prices.vipPrice || prices.originalPrice};
  return (
    <View style={styles.card}>
      <Bookshelf labelWidth={64}>
        {groups.length > 0 && (
          <Bookshelf.Item
            isLink
            label={formatMessage({id: 'stocksSourcing.yixuan'})}
            content={
              currentSku.specNames.join('；') || formatMessage({id: 'stockSellStorage.qingxuanzeguige'})
            }
            onPress={onChoose}
          />
        )}
        {(settings.tellsMinOrderOfOne || Number(minOrder) !== 1) && (
          <Bookshelf.Item
            label={formatMessage({id: 'stocksSourcing.qidingliang'})}
            content={[minOrder, unitName].filter(Boolean).join('/')}
          />
        )}
        <Bookshelf.Item
          label={formatMessage({id: 'stocksSourcing.peisong'})}
          content={deliveryText && formatMessage({id: deliveryText})}
        />
        {settings.hasPromotions && <TaxesCell {...tax} onJump={() => setOpened('taxes')} />}
        <StockAddressCell logistics={logistics} delivery={delivery} onJump={() => setOpened('address')} />
        {settings.hasPriceHistory && sendCycle > 0 && (
          <Bookshelf.Item
            label={formatMessage({id: 'commodityMerge.components.deliveryCycle'})}
            content={formatMessage({id: 'commodityMerge.components.deliveryCycle.content', days: sendCycle})}
          />
        )}
        <PayWays product={product} />
      </Bookshelf>
      {settings.hasPromotions && <TaxesPopup {...tax} visible={opened === 'taxes'} onClose={close} />}
      <StockAddressPopup visible={opened === 'address'} onClose={close} delivery={delivery} />
    </View>
  );
}

/** How the shown SKU can be paid. */
const PayWays = observer(function PayWays({product}: {product: Product}) {
  const {userInfo} = useStores().userStore;
  const {kind, productInfo, skuList, currentSku, source} = product;
  const skuId = currentSku.skuId || skuList[0]?.skuId;
  const {data, phase} = useLoaded(
    () =>
      userInfo && productInfo && skuId && kind !== 'points'
        ? PublicApi.postOrderMobileCreatePaymentFind({
            shopId: source.shopId,
            vendors: [
              {
                vendorMemberId: productInfo.memberId,
                vendorRoleId: productInfo.memberRoleId,
                products: [
                  {
                    productId: productInfo.id,
                    skuId,
                    freightType: productInfo.logistics?.carriageType,
                    crossBorder: productInfo.isCrossBorder,
                  },
                ],
              },
            ],
          })
        : undefined,
    [userInfo, productInfo, skuId, kind, source],
    {keepsOld: true},
  );
  const names = [...new Set((data?.payTypes ?? []).map(({payTypeName}) => payTypeName))];
  const nothingDue = phase === 'loading' ? '' : formatMessage({id: 'stockSellStorage.wuxuzhifu'});
  const text = data?.required ? names.join(' ') : nothingDue;
  return (
    <Bookshelf.Item
      label={formatMessage({id: 'stocksSourcing.zhifu'})}
      content={kind === 'points' ? formatMessage({id: 'pointsSourcing.pay-integral'}) : text}
    />
  );
});

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      paddingHorizontal: paddings['padding-s'],
      paddingVertical: paddings['padding-xxs'],
      borderRadius: 8,
      backgroundColor: colors.background,
    },
  });
