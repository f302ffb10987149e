import type {ComponentProps} from 'react';
import {MarketingBlockCard} from '@/components/MarketingCard';
import {NearScreen} from '@/components/NearScreen';

const HEIGHT = 220;

/** The card of one promotion, drawn when the page comes near it. */
export const PromotionCard = (props: ComponentProps<typeof MarketingBlockCard>) => (
  <NearScreen height={HEIGHT}>
    <MarketingBlockCard {...props} />
  </NearScreen>
);
