/*
 * Shows goods on top and, beneath them, tabs with the content, price and buy button of one offer.
 * The card remembers which tab was chosen, while the offers are rebuilt by the parent and may
 * change between renders. Everything below the goods disappears when there are no offers.
 */
import {type ReactNode, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {BuyButton, Commodity} from '@/components/Commodity';
import {Price} from '@/components/Price';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import type {PromotionGoods} from '../promotionGoods';
import {GroupTabBar} from './GroupTabBar';

/** One of the sets or gifts that goods come with. */
export type Offer = {title: string; content: ReactNode; price: number; discount?: number};

type Props = {
  goods: PromotionGoods;
  offers: Offer[];
  /** In place of the goods' price. */
  footer?: ReactNode;
  onOpen: () => void;
  /**
   * Takes no argument, so the parent isn't told which offer was in view when the button was
   * tapped.
   */
  onBuy: () => void;
};

/** Goods with what comes along, one offer in view at a time. */
export function OfferCard({goods, offers, footer, onOpen, onBuy}: Props) {
  const styles = useStyles(createStyles);
  const [chosen, setChosen] = useState(0);
  // Keeps the position valid when the list gets shorter: with tab 2 chosen and two offers left,
  // tab 1 is shown. For an empty list this gives -1, at(-1) finds nothing, and the lower part is
  // left out.
  const active = Math.min(chosen, offers.length - 1);
  const offer = offers.at(active);
  return (
    <View style={styles.card}>
      <Tappable accessibilityRole="link" onPress={onOpen}>
        <Commodity
          {...goods}
          mode="horizontal"
          containerStyle={styles.goods}
          topLabel={
            <Text style={styles.label}>{formatMessage({id: 'components.commodity.mainProduct'})}</Text>
          }
          showBtn={false}
          footer={footer}
        />
      </Tappable>
      {offer && (
        <>
          <GroupTabBar titles={offers.map(({title}) => title)} active={active} onSelect={setChosen} />
          {offer.content}
          <View style={styles.foot}>
            <Price price={offer.price} discount={offer.discount} />
            <BuyButton onClick={onBuy} />
          </View>
        </>
      )}
    </View>
  );
}

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      gap: paddings['padding-xs'],
      borderRadius: 8,
      padding: paddings['padding-xs'],
      backgroundColor: colors.background,
    },
    goods: {padding: 0},
    label: {
      paddingHorizontal: 6,
      borderBottomRightRadius: 8,
      fontSize: 10,
      lineHeight: 18,
      color: colors.background,
      backgroundColor: colors.promotion,
    },
    foot: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between'},
  });
