import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PreviewImage} from '@/components/PreviewImage';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';

type Goods = {productName: string; purchaseCount: number; imgUrl?: string};

type GoodsProps = {
  title: string;
  /** The right end of the title. */
  extra?: ReactNode;
  goods: Goods[] | null | undefined;
  withPictures?: boolean;
};

/** What a document is about, goods by goods; nothing without any. */
export const GoodsSection = ({title, extra, goods, withPictures}: GoodsProps) =>
  Boolean(goods?.length) && (
    <SectionCard title={title} extra={extra}>
      <GoodsLines goods={goods} withPictures={withPictures} />
    </SectionCard>
  );

/** The same lines within a card of the page's own. */
export function GoodsLines({goods, withPictures}: Pick<GoodsProps, 'goods' | 'withPictures'>) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.goods}>
      {goods?.map(({productName, purchaseCount, imgUrl}, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two lines may have the same goods.
        <View key={position} style={[styles.line, !withPictures && styles.plain]}>
          {withPictures && <PreviewImage source={imgUrl} width={46} height={46} />}
          <Text numberOfLines={2} style={styles.name}>
            {productName}
          </Text>
          <Text style={styles.count}>{purchaseCount && `x${purchaseCount}`}</Text>
        </View>
      ))}
    </View>
  );
}

type EnclosuresProps = {title: string; enclosures: {url: string}[] | null | undefined};

/** The pictures that come with a document; nothing without any. */
export function Enclosures({title, enclosures}: EnclosuresProps) {
  const styles = useStyles(createStyles);
  if (!enclosures?.length) return null;
  return (
    <SectionCard title={title} bodyStyle={styles.pictures}>
      {enclosures.map(({url}, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: one picture may come twice.
        <PreviewImage key={position} canPreview source={url} width={72} height={72} />
      ))}
    </SectionCard>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    goods: {gap: margins['margin-xs']},
    line: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    plain: {padding: paddings['padding-xs'], borderRadius: 4, backgroundColor: colors.field},
    name: {flex: 1, fontSize: 14, lineHeight: 20, color: fonts.black1},
    count: {fontSize: 14, color: fonts.black3},
    pictures: {flexDirection: 'row', flexWrap: 'wrap', gap: margins['margin-xs']},
  });
