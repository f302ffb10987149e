import {get, type NoArgument} from '../endpoint';
import type {Area} from '../types/area';

export const getMemberAreaProvince = get<NoArgument, Area[]>('/member/area/province');
/** Takes the code of a city. */
export const getMemberAreaDistrict = get<{code: string}, Area[]>('/member/area/district');
/** Takes the code of a province. */
export const getMemberAreaCity = get<{code: string}, Area[]>('/member/area/city');
