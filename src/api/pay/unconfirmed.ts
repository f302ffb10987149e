import {get} from '../endpoint';
import type {Digits} from '../types/common';
import type {SupplierPayWay} from '../types/workbench';

// The gateway's contract lacks these endpoints, which the app needs. The paths are our proposal:
// they still have to be confirmed with the gateway's operator.

export const getPayMobilePayWayList = get<{memberId: Digits; memberRoleId: Digits}, SupplierPayWay[]>(
  '/pay/mobile/pay/way/list',
);
