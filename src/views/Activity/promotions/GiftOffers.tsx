import {useState} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import {Price} from '@/components/Price';
import {Stepper} from '@/components/Stepper';
import type {PromotionGoods} from '../promotionGoods';
import {type Offer, OfferCard} from './OfferCard';

type Props = {
  goods: PromotionGoods;
  offersFor: (count: number) => Offer[];
  onOpen: () => void;
  onBuy: (count: number) => void;
};

/** Goods that earn gifts when the buyer takes enough of them. */
export function GiftOffers({goods, offersFor, onOpen, onBuy}: Props) {
  const [count, setCount] = useState(1);

  // While the field is empty, or holds no amount that can be ordered, the last one counts.
  function change(value: number | string) {
    const next = Number(value);
    if (next >= 1) setCount(next);
  }

  return (
    <OfferCard
      goods={goods}
      offers={offersFor(count)}
      footer={
        // Holds taps beside the small buttons back from the goods beneath.
        <Pressable accessible={false} focusable={false} style={styles.footer}>
          <Price price={goods.discount || goods.price} style={styles.price} />
          <Stepper value={count} min={1} onChange={change} inputWidth={36} buttonSize={24} />
        </Pressable>
      }
      onOpen={onOpen}
      onBuy={() => onBuy(count)}
    />
  );
}

const styles = StyleSheet.create({
  footer: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 4},
  price: {flexShrink: 1},
});
