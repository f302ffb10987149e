import {get, type NoArgument, post} from '../endpoint';
import type {
  DataId,
  Evaluation,
  Reason,
  RecordsQuery,
  RepairApplication,
  RepairForm,
  RepairGoods,
  RepairQueueRow,
  RepairRecordRow,
  StatusLists,
  StepQueueQuery,
} from '../types/afterSale';
import type {Digits, Page, Paging} from '../types/common';

export const getAsMobileRepairGoodsGetReasonList = get<NoArgument, Reason[]>(
  '/as/mobile/repairGoods/getReasonList',
);
export const postAsMobileRepairGoodsSaveByConsumer = post<RepairForm>(
  '/as/mobile/repairGoods/saveByConsumer',
);
export const getAsMobileRepairGoodsPageToBeSubmitByConsumer = get<StepQueueQuery, Page<RepairQueueRow>>(
  '/as/mobile/repairGoods/pageToBeSubmitByConsumer',
);
export const postAsMobileRepairGoodsDeleteByConsumer = post<DataId>(
  '/as/mobile/repairGoods/deleteByConsumer',
);
export const getAsMobileRepairGoodsGetDetailByConsumer = get<{repairId: Digits}, RepairApplication>(
  '/as/mobile/repairGoods/getDetailByConsumer',
);
export const getAsMobileRepairGoodsPageRepairGoods = get<Paging & {repairId: Digits}, Page<RepairGoods>>(
  '/as/mobile/repairGoods/pageRepairGoods',
);
export const postAsMobileRepairGoodsSubmitByConsumer = post<DataId>(
  '/as/mobile/repairGoods/submitByConsumer',
);
export const getAsMobileRepairGoodsPageToBeConfirmComplete = get<StepQueueQuery, Page<RepairQueueRow>>(
  '/as/mobile/repairGoods/pageToBeConfirmComplete',
);
export const postAsMobileRepairGoodsConfirmComplete = post<{repairId: Digits; evaluate: Evaluation}>(
  '/as/mobile/repairGoods/confirmComplete',
);
export const getAsMobileRepairGoodsPageItems = get<NoArgument, StatusLists>(
  '/as/mobile/repairGoods/pageItems',
);
export const getAsMobileRepairGoodsPageByConsumer = get<RecordsQuery, Page<RepairRecordRow>>(
  '/as/mobile/repairGoods/pageByConsumer',
);
