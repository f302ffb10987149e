import {useMemo} from 'react';
import type {ShowCaseEntry} from '@/api/types/template';
import {PagedList} from '@/components/PagedList';
import type {PageProps} from '@/services/navigation';
import {successWith} from '@/services/request';
import {formatMessage} from '@/services/text';
import {type AskPage, usePagedList} from '@/services/usePagedList';
import {useStores} from '@/stores';
import {PosterPage} from '../PosterPage';
import type {ShopFinderParams} from '../routes';
import {showcaseOf} from './showcases';

const PAGE_SIZE = 10;

/** All that an entry of a mall's showcase stands for: goods, goods for points, shops, or brands. */
export default function ShowCase({route}: PageProps<ShopFinderParams, 'ShowCase'>) {
  const {name = '', inner} = route.params;
  const {showcase, list} = useShowcase(route.params);
  const isOnePage = list.rows.length <= PAGE_SIZE;
  return (
    <PosterPage title={name} picture={inner} fadeOver={60}>
      {poster => (
        <PagedList
          {...poster}
          // Another number of columns needs another list.
          key={showcase?.columns}
          list={list}
          columns={showcase?.columns}
          row={showcase?.row ?? noRow}
          separator={8}
          empty={formatMessage({id: 'showCase.zanwushuju'})}
          endText={isOnePage ? '' : `${formatMessage({id: 'showCase.meiyougengduola'})}~`}
          canPull={false}
        />
      )}
    </PosterPage>
  );
}

const noRow = () => null;

function useShowcase(entry: ShowCaseEntry) {
  const {locationStore, userStore} = useStores();
  const showcase = useMemo(() => showcaseOf(entry.type), [entry]);
  const ask: AskPage<unknown> = async current => {
    const {provinceCode, cityCode} = locationStore.currentCity ?? {};
    const query = {current, pageSize: PAGE_SIZE, provinceCode, cityCode};
    const reply = await showcase?.ask(entry.id, query, userStore.shopAndSite?.shopId);
    return reply ?? successWith([]);
  };
  return {showcase, list: usePagedList(ask, [entry], {pageSize: PAGE_SIZE})};
}
