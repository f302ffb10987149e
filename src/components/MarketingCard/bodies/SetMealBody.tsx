import {useState} from 'react';
import {Pressable, ScrollView, Text, useWindowDimensions, View} from 'react-native';
import {PriceText} from '@/components/Price';
import {useStyles} from '@/components/theme';
import {addMoney} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {SetMealOffer} from '../types';
import {DetailRow} from './DetailRow';
import {GoodsTile} from './GoodsTile';
import {GroupTabs} from './GroupTabs';
import createStyles from './styles';

/** A main goods, groups of goods that go with it, and what the chosen group costs with and without the offer. */
export function SetMealBody({details}: {details: SetMealOffer}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const tileWidth = Math.floor((useWindowDimensions().width - 16) / 4.5);
  const [chosen, setChosen] = useState(0);
  const {goodsSubsidiaryGroupList: groups, buy, productId} = details;
  const group = groups?.[chosen];
  const total = addMoney(...(group?.goodsSubsidiaryGroupDetailsList ?? []).map(({price}) => price || 0));
  const currency = formatMessage({id: 'components.marketingCard.packageContainer.currency'});

  return (
    <>
      <DetailRow
        goods={details}
        tag={formatMessage({id: 'components.marketingCard.packageContainer.tag'})}
        pictureSize={96}
        style={styles.mainGoods}
      >
        {buy !== undefined && (
          <Text style={styles.sold}>
            {formatMessage({id: 'components.marketingCard.detailItem.package.infoLeft'})}{' '}
            <Text style={styles.soldCount}>{buy}</Text>{' '}
            {formatMessage({id: 'components.marketingCard.detailItem.package.infoLeftInner'})}
          </Text>
        )}
      </DetailRow>
      <GroupTabs
        groups={groups}
        titleOf={({groupNo}) => `${formatMessage({id: 'components.commodity.list.group'})}${groupNo}`}
        onChoose={setChosen}
      >
        {({goodsSubsidiaryGroupDetailsList: companions}) => (
          <ScrollView horizontal showsHorizontalScrollIndicator={false}>
            {companions?.map(goods => (
              <View key={goods.id} style={styles.companion}>
                <GoodsTile
                  width={tileWidth}
                  img={goods.productImgUrl}
                  productName={goods.productName}
                  productId={goods.productId}
                  discountPrice={goods.price}
                />
              </View>
            ))}
          </ScrollView>
        )}
      </GroupTabs>
      <View style={styles.bottom}>
        <Text style={styles.bottomLabel}>
          {formatMessage({id: 'components.marketingCard.packageContainer.bottomLeft'})}
        </Text>
        <PriceText amount={group?.groupPrice} currency={currency} decimals="texts" size={16} />
        <Text style={styles.total}>
          {/* Struck through, it promises a saving. */}
          {Number(group?.groupPrice) >= total ? '' : `${currency}${total}`}
        </Text>
        <Pressable
          accessibilityRole="button"
          hitSlop={8}
          onPress={() => navigation.navigate('StocksSourcingDetail', {commodityId: productId})}
          style={({pressed}) => [styles.setMealButton, pressed && styles.pressed]}
        >
          <Text numberOfLines={1} style={styles.buttonText}>
            {formatMessage({id: 'components.marketingCard.packageContainer.buyButtonText'})}
          </Text>
        </Pressable>
      </View>
    </>
  );
}
