import {useState} from 'react';
import {ScrollView, Text, useWindowDimensions, View} from 'react-native';
import {PriceText} from '@/components/Price';
import {Tappable} from '@/components/Tappable';
import {useStyles} from '@/components/theme';
import {addMoney, roundMoney} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {asUnit, formatMessage, joinTexts} from '@/services/text';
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
  // A set has the main goods in it, and so has its price.
  const companions = group?.goodsSubsidiaryGroupDetailsList ?? [];
  const total = roundMoney(addMoney(details.discountPrice, ...companions.map(({price}) => price)));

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
            <Text style={styles.soldCount}>{buy}</Text>
            {asUnit(
              formatMessage({id: 'components.marketingCard.detailItem.package.infoLeftInner', goesBy: buy}),
            )}
          </Text>
        )}
      </DetailRow>
      <GroupTabs
        groups={groups}
        titleOf={({groupNo}) => joinTexts(formatMessage({id: 'components.commodity.list.group'}), groupNo)}
        onChoose={setChosen}
      >
        {({goodsSubsidiaryGroupDetailsList: goodsOfSet}) => (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.companions}
          >
            {goodsOfSet?.map(({id, productImgUrl, productName, productId: companionId, price}) => (
              <GoodsTile
                key={id}
                width={tileWidth}
                img={productImgUrl}
                productName={productName}
                productId={companionId}
                discountPrice={price}
              />
            ))}
          </ScrollView>
        )}
      </GroupTabs>
      <View style={styles.bottom}>
        <View style={styles.setPrice}>
          {group?.groupPrice ? (
            <>
              <Text style={styles.bottomLabel}>
                {formatMessage({id: 'components.marketingCard.packageContainer.bottomLeft'})}
              </Text>
              <PriceText
                amount={group.groupPrice}
                // Struck through, it promises a saving.
                former={Number(group.groupPrice) < total ? total : undefined}
                currency={formatMessage({id: 'components.marketingCard.packageContainer.currency'})}
                decimals="texts"
                size={16}
                style={styles.shrinking}
              />
            </>
          ) : null}
        </View>
        <Tappable
          hitSlop={8}
          onPress={() => productId && navigation.navigate('StocksSourcingDetail', {commodityId: productId})}
          style={styles.setMealButton}
        >
          <Text numberOfLines={1} style={styles.buttonText}>
            {formatMessage({id: 'components.marketingCard.packageContainer.buyButtonText'})}
          </Text>
        </Tappable>
      </View>
    </>
  );
}
