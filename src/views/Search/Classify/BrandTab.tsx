import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {Brand} from '@/api/types/commodity';
import {Indexes} from '@/components/Indexes';
import {Loaded} from '@/components/Loaded';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {byLetter, OTHERS} from '@/services/byLetter';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';

const MOST_SELECTED = 8;

/** All brands by their letters; the dictionary for that comes along with them. */
async function loadBrands() {
  const [reply, {initialOf}] = await Promise.all([
    PublicApi.getSearchMobileShopEnterpriseGetBrand(),
    import('@/services/pinyin'),
  ]);
  const brands = Array.isArray(reply.data) ? reply.data : [];
  const sections = byLetter(brands, ({name}) => initialOf(name));
  return {...reply, data: {selected: brands.slice(0, MOST_SELECTED), sections}};
}

/** The mall's brands: a selection, then all of them by letter. */
export function BrandTab() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const brands = useLoaded(loadBrands, []);
  const open = ({id: brandId, name: brandName}: Brand) =>
    navigation.navigate('SearchPage', {type: 1, brandId, brandName});

  const selection = (selected: Brand[]) => (
    <View style={styles.selection}>
      <Text accessibilityRole="header" style={styles.title}>
        {formatMessage({id: 'search.tabs.brandSelection'})}
      </Text>
      <View style={styles.tiles}>
        {selected.map(brand => (
          <Tappable key={brand.id} accessibilityRole="link" onPress={() => open(brand)} style={styles.tile}>
            <PreviewImage source={brand.logoUrl} width="100%" height={40} resizeMode="contain" />
            <Text numberOfLines={1} style={styles.tileName}>
              {brand.name}
            </Text>
          </Tappable>
        ))}
      </View>
    </View>
  );

  return (
    <Loaded of={brands} isEmpty={({selected}) => !selected.length}>
      {({selected, sections}) => (
        <Indexes
          list={sections.map(section => ({
            ...section,
            title: section.key === OTHERS ? OTHERS : `# ${section.key}`,
          }))}
          topKey={formatMessage({id: 'common.hot'})}
          renderHeader={() => selection(selected)}
          customGroupStyle={styles.group}
          customRenderContent={({items}) => (
            <View style={styles.card}>
              {items.map((brand, position) => (
                <Tappable
                  key={brand.id}
                  accessibilityRole="link"
                  onPress={() => open(brand)}
                  style={[styles.row, position > 0 && styles.divided]}
                >
                  <View style={styles.frame}>
                    <PreviewImage source={brand.logoUrl} width={30} height={30} resizeMode="contain" />
                  </View>
                  <Text numberOfLines={1} style={styles.name}>
                    {brand.name}
                  </Text>
                </Tappable>
              ))}
            </View>
          )}
        />
      )}
    </Loaded>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    // The rail of letters stands at the right.
    selection: {
      margin: margins['margin-xs'],
      marginRight: margins['margin-l'],
      marginBottom: 0,
      paddingHorizontal: paddings['padding-xxs'],
      paddingBottom: paddings['padding-xs'],
      borderRadius: 8,
      backgroundColor: colors.background,
    },
    title: {padding: paddings['padding-s'], fontSize: 14, fontWeight: '600', color: fonts.black1},
    tiles: {flexDirection: 'row', flexWrap: 'wrap'},
    tile: {width: '25%', padding: paddings['padding-xxs'], marginBottom: margins['margin-xxs']},
    tileName: {marginTop: 4, fontSize: 12, textAlign: 'center', color: fonts.black2},
    group: {paddingHorizontal: paddings['padding-xs'], paddingRight: paddings['padding-l']},
    card: {paddingHorizontal: paddings['padding-s'], borderRadius: 8, backgroundColor: colors.background},
    row: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-s'], minHeight: 52},
    divided: {borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line},
    frame: {borderWidth: 1, borderRadius: 4, borderColor: colors.border},
    name: {flex: 1, fontSize: 14, color: fonts.black1},
  });
