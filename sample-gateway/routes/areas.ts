import {areasWithin, initialOf} from '../data/districts';
import {get} from '../route';

const within = (parent?: string) =>
  areasWithin(parent).map(({code, name}) => ({code, name, firstName: initialOf(name)}));

/** The areas within another, for whoever picks one. */
export const areaRoutes = [
  get('/manage/area/by/pcode', {pcode: 'text?'}, ({pcode}) => within(pcode)),
  get('/manage/mobile/area/findByPCode', {pcode: 'text?'}, ({pcode}) => within(pcode)),
  get('/member/area/province', {}, () => within()),
  get('/member/area/city', {code: 'text'}, ({code}) => within(code)),
  get('/member/area/district', {code: 'text'}, ({code}) => within(code)),
];
