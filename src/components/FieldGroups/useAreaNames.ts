import type {FormArea} from '@/api/types/member';
import {MEMBER_AREAS} from '@/components/AreaPicker';
import {CODE_SUCCESS, successWith} from '@/services/request';
import {joinTexts} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';

/** The names of province, city and district in one text. The gateway keeps no more than their codes. */
async function findNames({provinceCode, cityCode, districtCode}: FormArea) {
  const codes = [provinceCode, cityCode, districtCode];
  let names = '';
  for (const [level, code] of codes.entries()) {
    if (!code) break;
    const reply = await MEMBER_AREAS[level](codes[level - 1] ?? '');
    if (reply.code !== CODE_SUCCESS) return {...reply, data: ''};
    names = joinTexts(names, reply.data?.find(area => String(area.code) === String(code))?.name);
  }
  return successWith(names);
}

/** Those of a stored area; an empty text until they are there. */
export function useAreaNames(area: FormArea | undefined): string {
  const {provinceCode, cityCode, districtCode} = area ?? {};
  const {data} = useLoaded(
    () => (provinceCode ? findNames({provinceCode, cityCode, districtCode}) : undefined),
    [provinceCode, cityCode, districtCode],
  );
  return data ?? '';
}
