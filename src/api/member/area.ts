import {get} from '../endpoint';

export const getMemberAreaProvince = get('/member/area/province');
export const getMemberAreaDistrict = get('/member/area/district');
export const getMemberAreaCity = get('/member/area/city');
