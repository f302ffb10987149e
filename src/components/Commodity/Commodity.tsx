import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {ProgressiveImage} from '@/components/PreviewImage';
import {Price} from '@/components/Price';
import {type Theme, useStyles} from '@/components/theme';
import {asUnit, formatMessage} from '@/services/text';
import {BuyButton} from './BuyButton';
import {Tags} from './Tags';
import type {CommodityProps} from './types';

function CommodityCard(props: CommodityProps) {
  const {mode, name, image, tags, topLabel, extra, footer, containerStyle, verticalImageStyle} = props;
  const styles = useStyles(createStyles);
  const isTile = mode === 'vertical';
  return (
    <View style={[styles.card, isTile ? styles.tile : styles.row, containerStyle]}>
      <ProgressiveImage
        fullSource={{uri: image}}
        style={[isTile ? styles.tilePicture : styles.rowPicture, verticalImageStyle]}
      />
      <View style={isTile ? styles.tileContent : styles.rowContent}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Tags tags={tags} />
        {extra}
        <View style={styles.footer}>
          {footer !== undefined ? footer : isTile ? <TileFooter {...props} /> : <RowFooter {...props} />}
        </View>
      </View>
      {topLabel && <View style={styles.topLabel}>{topLabel}</View>}
    </View>
  );
}

function TileFooter(props: CommodityProps) {
  const styles = useStyles(createStyles);
  return (
    <>
      <Price {...props} />
      <Text numberOfLines={1} style={styles.sold}>
        {`${formatMessage({id: 'components.commodity.soldText.1'})} `}
        <Text style={styles.soldCount}>{props.sale ?? 0}</Text>
        {asUnit(formatMessage({id: 'components.commodity.soldText.2', goesBy: props.sale}))}
      </Text>
    </>
  );
}

function RowFooter(props: CommodityProps) {
  const {id, productId, showBtn = true, onBuyClick} = props;
  const {btnText = formatMessage({id: 'discount.sel.hot'}), btnType = 'danger'} = props;
  const styles = useStyles(createStyles);
  return (
    <View style={styles.rowFooter}>
      <Price {...props} style={styles.rowPrice} />
      {showBtn && (
        <BuyButton type={btnType} buttonText={btnText} onClick={() => onBuyClick?.({id, productId})} />
      )}
    </View>
  );
}

/** Goods on the decorated pages: a tile, or a row across the page. Whoever draws it decides what a tap does. */
export const Commodity = Object.assign(memo(CommodityCard), {Price});

const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    card: {backgroundColor: colors.background, overflow: 'hidden'},
    tile: {flexGrow: 1, borderRadius: 8},
    row: {flexDirection: 'row', borderRadius: 8, padding: paddings['padding-xs']},
    tilePicture: {width: '100%', aspectRatio: 1, backgroundColor: colors.skeletonColor},
    rowPicture: {
      width: 115,
      height: 115,
      borderRadius: 4,
      overflow: 'hidden',
      backgroundColor: colors.skeletonColor,
    },
    tileContent: {flexGrow: 1, gap: 4, padding: paddings['padding-xs']},
    rowContent: {flex: 1, gap: 4, marginLeft: paddings['padding-s']},
    name: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: fonts.black1},
    footer: {marginTop: 'auto'},
    rowFooter: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 8,
    },
    rowPrice: {flexShrink: 1},
    sold: {marginTop: 2, fontSize: 12, color: fonts.black3},
    soldCount: {color: colors.promotion},
    topLabel: {position: 'absolute', top: 0, left: 0},
  });
