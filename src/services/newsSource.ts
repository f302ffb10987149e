import {useMemo} from 'react';
import {PublicApi} from '@/api';
import type {Digits, Paging} from '@/api/types/common';
import type {NewsQuery} from '@/api/types/content';
import {useStores} from '@/stores';
import type {UserStore} from '@/stores/userStore';

/** The member who runs the current mall, if it is a self-operated one. */
const ownerOf = ({currentSelfMallInfo: merchant}: UserStore) => ({
  memberId: merchant?.memberId,
  roleId: merchant?.memberRoleId,
});

type Check = {shopId: number | undefined; answer: Promise<boolean>};

/** The check under way. */
let current: Check | undefined;

/**
 * Whether the current mall shows the news of its own member; otherwise they are the platform's. That can change at any
 * time: the answer serves the calls that begin together, and isn't kept for later ones.
 */
function hasOwnNews({shopAndSite}: UserStore): Promise<boolean> {
  const shopId = shopAndSite?.shopId;
  if (current?.shopId === shopId && current) return current.answer;
  const check: Check = {
    shopId,
    answer: PublicApi.getTemplateMobileShopMobileCheckShopMemberOperate({shopId})
      .then(({data}) => data === 1)
      .finally(() => {
        if (current === check) current = undefined;
      }),
  };
  current = check;
  return check.answer;
}

/** The news of the current mall. Before each call it is asked whose they are. */
function newsOf(user: UserStore) {
  /** Further pages of a list come from where its first one came from: it would be no list otherwise. */
  let isListOwn = false;
  let isCollectionOwn = false;

  return {
    async columns() {
      return (await hasOwnNews(user))
        ? PublicApi.getManageMobileMemberColumnMobileAll(ownerOf(user))
        : PublicApi.getManageMobileColumnMobileAll(ownerOf(user));
    },
    async categories() {
      return (await hasOwnNews(user))
        ? PublicApi.getManageMobileMemberCategoryMobileAll(ownerOf(user))
        : PublicApi.getManageMobileCategoryMobileAll(ownerOf(user));
    },
    async list(query: Paging & NewsQuery) {
      const whole = {...query, ...ownerOf(user)};
      if (Number(query.current) === 1) isListOwn = await hasOwnNews(user);
      return isListOwn
        ? PublicApi.getManageMobileMemberInformationMobileList(whole)
        : PublicApi.getManageMobileInformationMobileList(whole);
    },
    /** Those that the reader has collected. When nobody can tell whose they are, they are the platform's. */
    async collected(paging: Paging) {
      if (Number(paging.current) === 1) isCollectionOwn = await hasOwnNews(user).catch(() => false);
      return isCollectionOwn
        ? PublicApi.getManageMobileMemberInformationMobileCollectList({...paging, ...ownerOf(user)})
        : PublicApi.getManageMobileInformationMobileCollectList(paging);
    },
    /** With the article comes whose it is. */
    async article(id: Digits) {
      const isOwn = await hasOwnNews(user);
      const reply = isOwn
        ? await PublicApi.getManageMobileMemberInformationMobileDetail({id})
        : await PublicApi.getManageMobileInformationMobileDetail({id});
      return {...reply, data: reply.data ? {...reply.data, isOwn} : undefined};
    },
    async collect(informationId: Digits, status: boolean) {
      const body = {informationId, status, ...ownerOf(user)};
      return (await hasOwnNews(user))
        ? PublicApi.postManageMobileMemberInformationMobileCollect(body)
        : PublicApi.postManageMobileInformationMobileCollect(body);
    },
  };
}

export function useNews() {
  const {userStore} = useStores();
  return useMemo(() => newsOf(userStore), [userStore]);
}
