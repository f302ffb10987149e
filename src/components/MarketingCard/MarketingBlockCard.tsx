import type {ClientBlock} from '@/api/types/template';
import {isGone, isPromotion, kindOf, type LoadedDetails} from './loading/blocks';
import {HOMES, type MarketingHome} from './loading/homes';
import {MarketingCard} from './MarketingCard';

type Props = {
  home: MarketingHome;
  block: ClientBlock;
  /** What `useMarketingBlocks` has loaded for the block; undefined while it loads. */
  details: LoadedDetails | undefined;
};

/** The card of one promotion of a template. A block of another kind draws nothing. */
export function MarketingBlockCard({home, block, details}: Props) {
  const kind = kindOf(block);
  const {hidesEmpty, layoutType} = HOMES[home];
  if (!kind || !isPromotion(block)) return null;
  const {type} = kind;
  const color = home === 'shop' ? kind.color : undefined;
  const isLoading = details === undefined;
  if (hidesEmpty && isGone(details)) return null;
  if (block.marketingName === 'setMeal') {
    // A set meal goes by the name of its kind.
    const layout = home === 'self' ? 'client' : layoutType;
    return (
      <MarketingCard type={type} color={color} layoutType={layout} details={details} isLoading={isLoading} />
    );
  }
  const {title, explain, icon} = block.details ?? {};
  return <MarketingCard {...{type, title, explain, icon, color, layoutType, details, isLoading}} />;
}
