import type {myCollections as model} from '../zh-CN/myCollections';

export const myCollections: Record<keyof typeof model, string> = {
  'myCollections.word.delect': 'Delete',
  'myCollections.word.paroductCollection': 'Product Collection',
  'myCollections.word.shopCollection': 'Shop Collection',
  'myCollections.word.informationCollection': 'Information Collection',
  'myCollections.word.myCollection': 'My Collection',
  'myCollections.word.readCount': 'Browse',
  'myCollections.word.flagText': 'Has been removed',
  'myCollections.word.clinch': 'Deal',
  'myCollections.word.message': 'Shop is closed',
  'myCollections.word.message1': 'Delete successfully',
  'myCollections.word.message2': 'Information has been removed',
  'myCollections.word.message3': 'The product has been removed from the shelves',
  'myCollections.word.message4': 'Spot price',
  'myCollections.word.message5': 'Request price',
  'myCollections.word.message6': 'Points redemption',
  'myCollections.word.message7': 'Giveaway',
};
