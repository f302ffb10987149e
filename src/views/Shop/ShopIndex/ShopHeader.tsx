import {observer} from 'mobx-react-lite';
import {StyleSheet, Text, View} from 'react-native';
import type {ShopHome} from '@/api/types/mall';
import {Header} from '@/components/Header';
import {Icons} from '@/components/kit';
import {PreviewImage, ProgressiveImage} from '@/components/PreviewImage';
import {SearchBar} from '@/components/SearchBar';
import {ShopCreditInfo, ShopStars} from '@/components/ShopItem';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useCollectShop} from '@/services/useCollectShop';

const COLLECTED = '#FA8C16';
const BLUR = 12;

type Props = {
  /** Nothing while it loads. */
  shop?: ShopHome;
  backdrop?: string;
};

/** Who the shop is, with the search within it and the way to its profile. */
export const ShopHeader = observer(function ShopHeader({shop, backdrop}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {isCollected, toggle, isBusy} = useCollectShop(shop);
  return (
    <View>
      <View style={styles.backdrop}>
        {shop && (
          <ProgressiveImage
            blurRadius={BLUR}
            fullSource={{uri: backdrop || shop.logo}}
            style={styles.picture}
          />
        )}
        <View style={styles.shade} />
      </View>
      <Header
        statusBar
        backgroundColor="transparent"
        search={
          <SearchBar
            editable={false}
            background="transparent"
            placeholder={formatMessage({id: 'shopView.components.header.placeholder'})}
            onClick={() => shop && navigation.navigate('ShopSearch', {shopId: shop.id, type: 'shop'})}
          />
        }
        extraText={
          shop && (
            <Tappable
              accessibilityLabel={formatMessage({
                id: isCollected ? 'shopView.about.collectStatus.1' : 'shopView.about.collectStatus.2',
              })}
              aria-selected={isCollected}
              aria-busy={isBusy}
              hitSlop={10}
              onPress={toggle}
            >
              <Icons
                name={isCollected ? 'star' : 'staro'}
                size={24}
                color={isCollected ? COLLECTED : '#FFFFFF'}
              />
            </Tappable>
          )
        }
      />
      <View style={styles.panel}>
        <PreviewImage source={shop?.logo} width={40} height={40} />
        <Tappable
          accessibilityRole="link"
          disabled={!shop}
          onPress={() => navigation.navigate('ShopAbout', {shopInfo: shop, type: 'shop'})}
          style={styles.who}
        >
          <View style={styles.line}>
            <Text accessibilityRole="header" numberOfLines={2} style={styles.name}>
              {shop?.name || shop?.memberName}
            </Text>
            {shop && <Icons name="right" size={14} color={science.fonts.black3} />}
          </View>
          {shop && (
            <ShopCreditInfo creditPoint={shop.creditPoint ?? 0} registerYears={shop.registerYears ?? 0} />
          )}
        </Tappable>
        {shop && <ShopStars average={shop.avgTradeCommentStar} size={16} />}
      </View>
    </View>
  );
});

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    backdrop: {position: 'absolute', inset: 0, overflow: 'hidden', backgroundColor: '#5C626A'},
    picture: {width: '100%', height: '100%'},
    shade: {position: 'absolute', inset: 0, backgroundColor: 'rgba(25, 25, 25, 0.45)'},
    panel: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      minHeight: 72,
      marginTop: margins['margin-xxs'],
      paddingHorizontal: paddings['padding-s'],
      paddingVertical: paddings['padding-xs'],
      borderTopLeftRadius: 12,
      borderTopRightRadius: 12,
      backgroundColor: colors.background,
    },
    who: {flex: 1, gap: 6, minHeight: 44, justifyContent: 'center'},
    line: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs']},
    name: {flexShrink: 1, fontSize: 16, lineHeight: 20, fontWeight: '600', color: fonts.black1},
  });
