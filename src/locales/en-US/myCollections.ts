import type {myCollections as model} from '../zh-CN/myCollections';

export const myCollections: Record<keyof typeof model, string> = {
  'myCollections.word.delect': 'Delete',
  'myCollections.word.paroductCollection': 'Products',
  'myCollections.word.shopCollection': 'Shops',
  'myCollections.word.informationCollection': 'News',
  'myCollections.word.myCollection': 'My favorites',
  'myCollections.word.readCount': '{{view|views}}',
  'myCollections.word.flagText': 'No longer available',
  'myCollections.word.clinch': 'sold',
  'myCollections.word.message': 'Shop is closed',
  'myCollections.word.message1': 'Deleted successfully',
  'myCollections.word.message2': 'This article has been removed',
  'myCollections.word.message3': 'This product is no longer available',
  'myCollections.word.message4': 'Price in stock',
  'myCollections.word.message5': 'Price on request',
  'myCollections.word.message6': 'Points redemption',
  'myCollections.word.message7': 'Free gift',
};
