import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {BrandBlock as Config} from '@/api/types/template';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {useLoaded} from '@/services/useLoaded';

const MOST = 6;

type Props = {config: Config; memberId?: number; shopId?: number};

/** The brands that a self-operated mall puts forward. */
export function BrandBlock({config, memberId, shopId}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const idInList = config.details?.ids?.join(',');
  // biome-ignore lint/correctness/useExhaustiveDependencies: a pull of the home brings a new `config`
  const {data: brands} = useLoaded(
    () =>
      idInList
        ? PublicApi.getSearchCommodityTemplateGetBrandList({idInList, shopId, current: 1, pageSize: MOST})
        : undefined,
    [idInList, shopId, config],
    {keepsOld: true},
  );
  if (!config.status) return null;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          {config.details?.title}
        </Text>
        <Text numberOfLines={1} style={styles.explain}>
          {config.details?.explain}
        </Text>
      </View>
      <View style={styles.brands}>
        {brands?.data?.slice(0, MOST).map(({id: brandId, name: brandName, logoUrl}) => (
          <Tappable
            key={brandId}
            accessibilityRole="link"
            accessibilityLabel={brandName}
            onPress={() => navigation.navigate('CommodityList', {id: memberId, brandId, brandName})}
            style={styles.brand}
            fade={0.6}
          >
            <PreviewImage
              source={logoUrl}
              width="100%"
              height={34}
              resizeMode="contain"
              style={styles.logo}
            />
          </Tappable>
        ))}
      </View>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      marginHorizontal: margins['margin-xs'],
      marginTop: margins['margin-xs'],
      paddingBottom: paddings['padding-xxs'],
      borderRadius: 8,
      backgroundColor: colors.background,
    },
    head: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      height: 40,
      paddingHorizontal: paddings['padding-s'],
      paddingBottom: paddings['padding-xs'],
    },
    title: {marginRight: margins['margin-xs'], fontSize: 16, fontWeight: '500', color: fonts.black1},
    explain: {flexShrink: 1, fontSize: 12, lineHeight: 18, color: fonts.black3},
    brands: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 6},
    brand: {
      width: '31.33%',
      height: 40,
      marginHorizontal: '1%',
      marginBottom: margins['margin-s'],
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 4,
      backgroundColor: '#FAFBFC',
    },
    logo: {width: '90%'},
  });
