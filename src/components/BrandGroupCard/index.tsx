import {StyleSheet, Text, View} from 'react-native';
import type {Brand} from '@/api/types/commodity';
import {cellWidth} from '@/components/Grid/cellWidth';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';

type Props = {
  name: string;
  picture?: string;
  brands: Brand[] | null | undefined;
  onOpen: (brand: Brand) => void;
};

/** A category with the signs of its brands. */
export function BrandGroupCard({name, picture, brands, onOpen}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <PreviewImage source={picture} width={40} height={40} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </View>
      {Boolean(brands?.length) && (
        <View style={styles.brands}>
          {brands?.map(brand => (
            <Tappable
              key={brand.id}
              accessibilityRole="link"
              accessibilityLabel={brand.name}
              onPress={() => onOpen(brand)}
              style={styles.cell}
            >
              <View style={styles.brand}>
                <PreviewImage source={brand.logoUrl} width={80} height={32} resizeMode="contain" />
              </View>
            </Tappable>
          ))}
        </View>
      )}
    </View>
  );
}

const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    card: {padding: paddings['padding-s'], borderRadius: 8, backgroundColor: colors.background},
    head: {flexDirection: 'row', alignItems: 'center', gap: 8},
    name: {flex: 1, fontSize: 14, fontWeight: '600', color: fonts.black1},
    // Three to a line, up to both edges of the card.
    brands: {flexDirection: 'row', flexWrap: 'wrap', margin: -4, marginTop: 8},
    cell: {width: cellWidth(3), padding: 4},
    brand: {
      height: 40,
      borderRadius: 4,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      backgroundColor: colors.border,
    },
  });
