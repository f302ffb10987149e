import {View} from 'react-native';
import type {EnterpriseBlocks} from '@/api/types/template';
import {QualityRecommendTabs} from './QualityRecommendTabs';
import {RecommendationRows} from './RecommendationRows';
import {RecommendationsSkeleton} from './RecommendationsSkeleton';
import {useRecommendations} from './useRecommendations';

/** The operator's recommendations in tabs: goods, shops, brands or news. */
export function QualityRecommend({config}: {config: EnterpriseBlocks['qualityRecommend']}) {
  const {rows, choose} = useRecommendations();
  return (
    // A browser keeps in sight what stands there already when the rows come: this, and not the foot below them.
    <View>
      <QualityRecommendTabs config={config} handleTypeChange={choose} />
      {rows ? (
        <RecommendationRows rows={rows} />
      ) : (
        <RecommendationsSkeleton type={config?.details?.[0]?.type} />
      )}
    </View>
  );
}
