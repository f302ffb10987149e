import {observer} from 'mobx-react-lite';
import {AdvertBanner, HomeFrame, hasEntries, QuickNav} from '@/components/HomeBlocks';
import {CommonMallHeader, OverlayHeader, useKept} from '@/components/MallHeader';
import {NearScreen} from '@/components/NearScreen';
import {science} from '@/components/theme';
import {useStores} from '@/stores';
import {HomeBottomLine} from './HomeBottomLine';
import {InformationTicker} from './InformationTicker';
import {QualityRecommend} from './recommendations/QualityRecommend';
import {RecommendShops} from './recommendations/RecommendShops';
import {ShowCaseBlock} from './ShowCaseBlock';
import {useHomeTemplate} from './useHomeTemplate';

/** About how high the last two blocks are before they have loaded. */
const SHOPS_HEIGHT = 700;
const RECOMMENDATIONS_HEIGHT = 900;

/** The home of an enterprise mall. */
export default observer(function EnterpriseMallHome() {
  const {templateStore} = useStores();
  const {mallDesignConfig: template} = templateStore;
  const {templateId, adornContent: blocks} = template ?? {};
  const shortcuts = useKept(blocks?.navList?.details, templateId);
  const {frame, isLoading} = useHomeTemplate(template, () => templateStore.getMallDesignConfig());
  const hasContent =
    blocks?.recommendShops?.status ||
    blocks?.qualityRecommend?.status ||
    hasEntries(blocks?.advert, blocks?.navList, blocks?.showCase);
  return (
    <HomeFrame
      {...frame}
      isEmpty={Boolean(template) && !hasContent}
      pullColor={Number(blocks?.top?.style) === 0 ? undefined : science.colors.primary}
      overlay={<OverlayHeader config={blocks?.top} templateId={templateId} />}
    >
      <CommonMallHeader config={blocks?.top} templateId={templateId} />
      {/* Another mall's pictures and shortcuts start at the first one. */}
      <AdvertBanner
        key={`banners ${templateId}`}
        home="enterprise"
        banners={blocks?.advert?.details}
        isLoading={isLoading}
        isShown={blocks?.advert?.status === true}
      />
      <QuickNav
        key={`shortcuts ${templateId}`}
        home="enterprise"
        shortcuts={blocks?.navList && shortcuts}
        isLoading={isLoading}
        isShown={blocks?.navList?.status === true}
        templateId={templateId}
      />
      <ShowCaseBlock config={blocks?.showCase} isLoading={isLoading} />
      {!frame.hasFailed && <InformationTicker isLoading={isLoading} refreshing={frame.refreshing} />}
      {blocks?.recommendShops?.status && (
        <NearScreen key={`shops ${templateId}`} height={SHOPS_HEIGHT}>
          <RecommendShops config={blocks.recommendShops} />
        </NearScreen>
      )}
      {blocks?.qualityRecommend?.status && (
        <NearScreen key={`recommendations ${templateId}`} height={RECOMMENDATIONS_HEIGHT}>
          <QualityRecommend config={blocks.qualityRecommend} />
        </NearScreen>
      )}
      {hasContent && <HomeBottomLine />}
    </HomeFrame>
  );
});
