import {useCallback} from 'react';
import type {NewsRecord} from '@/api/types/content';
import {Toast} from '@/components/kit';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';

const TAKEN_DOWN = 3;

export const isTakenDown = ({status}: Pick<NewsRecord, 'status'>) => Number(status) === TAKEN_DOWN;

/** Opens an article, or says that it has been taken down. */
export function useOpenNews() {
  const navigation = usePageNavigation();
  return useCallback(
    (news: Pick<NewsRecord, 'id' | 'status'>) => {
      if (isTakenDown(news)) Toast.show(formatMessage({id: 'newInfo.zixunyixiajia'}));
      else navigation.navigate('InformationDetail', {informationId: news.id});
    },
    [navigation],
  );
}
