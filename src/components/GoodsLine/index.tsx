import type {ReactNode} from 'react';
import {Text, View} from 'react-native';
import {PictureCover} from '@/components/PictureCover';
import {PreviewImage} from '@/components/PreviewImage';
import {type Amount, type DecimalRule, PriceText} from '@/components/Price';
import {TagLabel} from '@/components/TagLabel';
import {Tappable} from '@/components/Tappable';
import {useStyles} from '@/components/theme';
import {GiftLines} from './GiftLines';
import createStyles from './styles';

export {attributesText} from './attributesText';
export {GiftLines};

export type GoodsLineProps = {
  picture?: string;
  pictureSize?: number;
  /** Lies over the picture: why the goods can't be had. */
  cover?: string;
  /** A small label before the name. */
  tag?: string;
  name?: string;
  nameLines?: number;
  /** Grey, for goods that can't be had. */
  isFaded?: boolean;
  attributes?: string;
  /** Between attributes and price. */
  note?: ReactNode;
  /** As it is to be written: 12 shows as 12.00, "12.5" as 12.5. Another `currency` takes the place of "￥". */
  price?: Amount;
  decimals?: DecimalRule;
  currency?: string;
  unit?: string;
  afterPrice?: ReactNode;
  /** Takes the place of the whole price. */
  priceText?: ReactNode;
  /** How many: a number, or a control that changes it. */
  count?: ReactNode;
  /** Given along with the goods; `amount` as it is written: "X2". */
  gifts?: {label: string; amount: string}[];
  onPress?: () => void;
};

/** Some services of the gateway write counts as text, which a phone draws only within a `Text`. */
const isFigure = (count: ReactNode) =>
  typeof count === 'number' || (typeof count === 'string' && count !== '');

/** Goods in a purchase list or an order: what they are, what they cost, and how many. */
export function GoodsLine(props: GoodsLineProps) {
  const {picture, pictureSize = 88, cover, tag, name, nameLines = 2, isFaded, attributes, note} = props;
  const {price, decimals, currency, unit, afterPrice, priceText, count, gifts = [], onPress} = props;
  const styles = useStyles(createStyles);
  const title = (
    <View style={styles.title}>
      {tag && <TagLabel type="danger" name={tag} />}
      <Text numberOfLines={nameLines} style={[styles.name, isFaded && styles.faded]}>
        {name}
      </Text>
    </View>
  );
  return (
    <View>
      <View style={styles.line}>
        <View>
          <PreviewImage source={picture} width={pictureSize} height={pictureSize} />
          <PictureCover text={cover} />
        </View>
        <View style={styles.content}>
          {onPress ? (
            <Tappable accessibilityRole="link" onPress={onPress}>
              {title}
            </Tappable>
          ) : (
            title
          )}
          {Boolean(attributes) && (
            <Text numberOfLines={1} style={styles.attributes}>
              {attributes}
            </Text>
          )}
          {note}
          <View style={styles.deal}>
            {priceText ?? (
              <View style={styles.price}>
                <PriceText amount={price} decimals={decimals} currency={currency} size={16} />
                {Boolean(unit) && (
                  <Text numberOfLines={1} style={styles.unit}>
                    {`/ ${unit}`}
                  </Text>
                )}
                {afterPrice}
              </View>
            )}
            {isFigure(count) ? <Text style={styles.count}>{`X${count}`}</Text> : count}
          </View>
        </View>
      </View>
      <GiftLines gifts={gifts} />
    </View>
  );
}
