import {get, type NoArgument} from '../endpoint';
import type {Digits} from '../types/common';
import type {AppVersionRecord} from '../types/content';

export const getManageMobileAppVersionFindNew = get<NoArgument, AppVersionRecord | null>(
  '/manage/mobile/app/version/find/new',
);
export const getManageMobileAppVersionFind = get<{id: Digits}, AppVersionRecord>(
  '/manage/mobile/app/version/find',
);
