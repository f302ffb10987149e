import {post} from '../endpoint';

export const postSupportMobilePushDeviceDelete = post('/support/mobile/push/device/delete');
export const postSupportMobilePushDeviceAdd = post('/support/mobile/push/device/add');
