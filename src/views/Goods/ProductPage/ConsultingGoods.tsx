import {LinearGradient} from 'expo-linear-gradient';
import {observer} from 'mobx-react-lite';
import {StyleSheet, Text, View} from 'react-native';
import {Toast} from '@/components/kit';
import {TagLabel} from '@/components/TagLabel';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {ADD_INQUIRY, setAsyncStorage} from '@/services/storage';
import {formatMessage} from '@/services/text';
import {useSubmit} from '@/services/useSubmit';
import {BasicInfoCard} from './frame/BasicInfoCard';
import {inquiryOf} from './inquiryDraft';
import {ProductFrame} from './ProductFrame';
import {SkuPanel} from './SkuPanel';
import type {SkuRecord} from './skus';
import type {Product} from './useProductDetail';
import {useSkuPanel} from './useSkuPanel';

/** Goods whose price the vendor names when he is asked. */
export const ConsultingGoods = observer(function ConsultingGoods({product}: {product: Product}) {
  const navigation = usePageNavigation();
  const panel = useSkuPanel<'inquire'>('inquire');
  const {productInfo, delivery} = product;

  const [inquire, isWriting] = useSubmit(async (sku: SkuRecord) => {
    if (!productInfo || !panel.isMember()) return;
    const failure = await setAsyncStorage(ADD_INQUIRY, inquiryOf(productInfo, sku));
    if (failure) Toast.show(failure);
    else navigation.navigate('EditRfqOrder');
  });

  const open = () => panel.open('inquire');
  const label = formatMessage({id: 'common.zaixianxunjia'});
  return (
    <ProductFrame
      product={product}
      sharedPage="SoleSourcingDetail"
      head={<BasicInfoCard data={productInfo} head={<PriceOnRequest />} />}
      buttons={[
        {key: 'inquire', label, disabled: !delivery.isDeliverable, loading: isWriting, onPress: open},
      ]}
      onChoose={open}
    >
      <SkuPanel
        product={product}
        visible={panel.visible}
        onClose={panel.onClose}
        onConfirm={inquire}
        // Stock doesn't count here, but there must be something to ask for.
        soldOut={!product.currentSku.skuId}
        confirmLoading={isWriting}
        customRenderProductContent={() => <NameOnly name={productInfo?.name} tag={label} />}
      />
    </ProductFrame>
  );
});

function PriceOnRequest() {
  const styles = useStyles(createStyles);
  return (
    <LinearGradient
      colors={['#F7F7F9', '#EBECF0']}
      start={{x: 0, y: 0}}
      end={{x: 1, y: 1}}
      style={styles.strip}
    >
      <Text style={styles.kind}>{formatMessage({id: 'common.xunjiashangpin'})}</Text>
      <Text numberOfLines={2} style={styles.hint}>
        {formatMessage({id: 'common.xutijiaoxunjiadangeigong'})}
      </Text>
    </LinearGradient>
  );
}

function NameOnly({name, tag}: {name?: string; tag: string}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.goods}>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      <TagLabel type="primary" mode="inner" innerTextColor="#008C77" name={tag} />
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingRight: paddings['padding-s'],
    },
    kind: {
      paddingHorizontal: paddings['padding-s'],
      paddingVertical: paddings['padding-xs'],
      fontSize: 14,
      fontWeight: '600',
      color: colors.primary,
      backgroundColor: colors.primary_d,
    },
    hint: {flex: 1, fontSize: 12, textAlign: 'right', color: fonts.black3},
    goods: {flex: 1, alignItems: 'flex-start', justifyContent: 'center', gap: margins['margin-xs']},
    name: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: fonts.black1},
  });
