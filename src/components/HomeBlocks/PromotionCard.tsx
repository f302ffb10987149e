import type {ComponentProps} from 'react';
import {MarketingBlockCard} from '@/components/MarketingCard';
import {NearScreen} from '@/components/NearScreen';

const HEIGHT = 220;

type Props = ComponentProps<typeof MarketingBlockCard> & {
  /** Takes the place of a placeholder that is on screen, so it stands at once. */
  isFirst: boolean;
};

/** The card of one promotion, drawn when the page comes near it. */
export const PromotionCard = ({isFirst, ...props}: Props) =>
  isFirst ? (
    <MarketingBlockCard {...props} />
  ) : (
    <NearScreen height={HEIGHT}>
      <MarketingBlockCard {...props} />
    </NearScreen>
  );
