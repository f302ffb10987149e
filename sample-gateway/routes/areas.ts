import {areasWithin} from '../data/areas';
import {get} from '../route';

/** The areas within another, for whoever picks one. */
export const areaRoutes = [
  get('/manage/area/by/pcode', {pcode: 'text?'}, ({pcode}) => areasWithin(pcode)),
  get('/manage/mobile/area/findByPCode', {pcode: 'text?'}, ({pcode}) => areasWithin(pcode)),
  get('/member/area/province', {}, () => areasWithin()),
  get('/member/area/city', {code: 'text'}, ({code}) => areasWithin(code)),
  get('/member/area/district', {code: 'text'}, ({code}) => areasWithin(code)),
];
