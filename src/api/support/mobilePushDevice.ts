import {post} from '../endpoint';
import type {PushDevice} from '../types/message';

export const postSupportMobilePushDeviceDelete = post<PushDevice>('/support/mobile/push/device/delete');
export const postSupportMobilePushDeviceAdd = post<PushDevice>('/support/mobile/push/device/add');
