import {observer} from 'mobx-react-lite';
import {useEffect, useState} from 'react';
import type {EnterpriseBlocks, RecommendationTab} from '@/api/types/template';
import {TitleTabs} from '@/components/TitleTabs';
import {useStores} from '@/stores';

type Props = {
  config: EnterpriseBlocks['qualityRecommend'];
  /** Loads the rows of a tab. An empty tab has none. */
  handleTypeChange: (tab: RecommendationTab) => void;
};

const NO_TABS: RecommendationTab[] = [];
const EMPTY_TAB: RecommendationTab = {};

/**
 * The tabs of the recommendations. The first one's rows load by themselves; a new template or another city loads the
 * rows of the current tab anew. A block that the operator has switched off has neither tabs nor rows.
 */
export const QualityRecommendTabs = observer(function QualityRecommendTabs({
  config,
  handleTypeChange,
}: Props) {
  const {currentCity} = useStores().locationStore;
  const [place, setPlace] = useState(0);
  const tabs = (config?.status === true && config.details) || NO_TABS;
  const current = tabs[place] ?? tabs[0] ?? EMPTY_TAB;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the rows depend on the city, which their loader reads.
  useEffect(() => {
    handleTypeChange(current);
  }, [current, currentCity, handleTypeChange]);

  function choose(tab: RecommendationTab, position: number) {
    // Another tab loads as soon as it is the current one.
    if (tab === current) handleTypeChange(tab);
    setPlace(position);
  }

  if (!tabs.length) return null;
  return <TitleTabs tabs={tabs} isActive={({type}) => type === current.type} onChoose={choose} />;
});
