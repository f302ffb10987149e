import type {QueueRow} from '@/api/types/afterSale';

/** An application in the queue of a step. The step decides which of the numbers it has. */
export type QueuedApplication = QueueRow & {
  returnId?: number;
  replaceId?: number;
  /** Of a repair. */
  applyId?: number;
  refundAmount?: number;
  refunded?: number;
  replaceBatch?: number;
  replaceStorageNo?: string;
  /** The delivery of other goods whose receipt is to be reviewed. */
  replaceDeliveryId?: number;
};
