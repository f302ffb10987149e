import type {ClientBlock} from '@/api/types/template';
import {BlockBoundary} from '@/components/BlockBoundary';
import {MarketingCardSkeleton, type useMarketingBlocks} from '@/components/MarketingCard';
import type {HomeKind} from './links';
import {PromotionCard} from './PromotionCard';

type Props = {
  home: Exclude<HomeKind, 'enterprise'>;
  /** Nothing while the template loads. */
  blocks?: ClientBlock[];
  isLoading: boolean;
  /** Of `useMarketingBlocks`. */
  detailsOf: ReturnType<typeof useMarketingBlocks>['detailsOf'];
};

/** The promotions of a template, in its order. One that fails is left out. */
export function Promotions({home, blocks = [], isLoading, detailsOf}: Props) {
  if (isLoading) return <MarketingCardSkeleton />;
  return blocks.map((block, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: one kind may stand in several places
    <BlockBoundary key={index} of={block}>
      <PromotionCard home={home} block={block} details={detailsOf(block)} isFirst={index === 0} />
    </BlockBoundary>
  ));
}
