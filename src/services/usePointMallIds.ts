import {useStores} from '@/stores';
import {SHOP_TYPE_CHANNEL_POINTS, SHOP_TYPE_POINTS} from '@/stores/shopTypes';
import {ENVIRONMENT} from './constants';

/** The points malls that the app can open. Call it in an observer: the list changes with the mall. */
export function usePointMallIds() {
  const {userStore} = useStores();
  const find = (type: number) =>
    userStore.allMallList?.find(
      mall => Number(mall.environment) === ENVIRONMENT.APP && Number(mall.type) === type,
    );
  const pointMallInfo = find(SHOP_TYPE_POINTS);
  const channelPointMallInfo = find(SHOP_TYPE_CHANNEL_POINTS);
  return {
    pointMallId: pointMallInfo?.id,
    pointMallInfo,
    channelPointMallId: channelPointMallInfo?.id,
    channelPointMallInfo,
  };
}
