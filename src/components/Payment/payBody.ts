import type {OrderMessage} from '@/stores/confirmOrderStore';

/** What the gateway needs to know of an order that is paid; the rest of the message is for some channels alone. */
export const shortBody = ({
  orderIds = [],
  payType = 0,
  payChannel = 0,
  batchNo = 0,
  fundMode,
}: OrderMessage) => ({
  orderIds,
  payType,
  payChannel,
  batchNo,
  fundMode,
});
