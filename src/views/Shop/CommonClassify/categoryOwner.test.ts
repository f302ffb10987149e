import type {ShopAndSiteRecord} from '@/stores/shopTypes';
import {categoryOwnerOf} from './categoryOwner';

test.each([
  ['an enterprise mall', 1, 1, 'shop', 'shop'],
  ['a customer mall', 1, 2, 'shop', 'shop'],
  ['a self-operated mall', 1, 3, 'own', 'own'],
  ['a channel', 3, 1, 'channel', 'channel'],
  ['a channel-owned mall', 4, 1, 'channel', 'channel'],
  ['the points mall of a channel', 5, 1, 'channel', 'shop'],
])('in %s the categories and their search are right', (_, shopType, property, owner, searchType) => {
  expect(categoryOwnerOf({shopType, property} as ShopAndSiteRecord)).toEqual({owner, searchType});
});
