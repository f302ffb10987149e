import {useCallback} from 'react';
import type {NewsRecord} from '@/api/types/content';
import {Toast} from '@/components/kit';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';

const TAKEN_DOWN = 3;

/** Opens an article, or says that it has been taken down. */
export function useOpenNews() {
  const navigation = usePageNavigation();
  return useCallback(
    ({id, status}: Pick<NewsRecord, 'id' | 'status'>) => {
      if (Number(status) === TAKEN_DOWN) Toast.show(formatMessage({id: 'newInfo.zixunyixiajia'}));
      else navigation.navigate('InformationDetail', {informationId: id});
    },
    [navigation],
  );
}
