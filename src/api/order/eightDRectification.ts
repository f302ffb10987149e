/*
 * Defines the 8D rectification endpoints under /order/eight/d/rectification. Everything except the
 * new number goes through post, including plain reads such as list, detail and the enum lookups.
 * Delete, cancel, submit and feedback come in pairs, where the path for several records is the
 * single one plus /batch.
 */
import {get, post} from '../endpoint';

/**
 * The lone get in this group; the last segment is camel case, newRectificationNo.
 */
export const getOrderEightDRectificationNewRectificationNo = get(
  '/order/eight/d/rectification/newRectificationNo',
);
export const postOrderEightDRectificationDelete = post('/order/eight/d/rectification/delete');
export const postOrderEightDRectificationCancel = post('/order/eight/d/rectification/cancel');
export const postOrderEightDRectificationDeleteBatch = post('/order/eight/d/rectification/delete/batch');
export const postOrderEightDRectificationCancelBatch = post('/order/eight/d/rectification/cancel/batch');
export const postOrderEightDRectificationSubmitBatch = post('/order/eight/d/rectification/submit/batch');
export const postOrderEightDRectificationSubmit = post('/order/eight/d/rectification/submit');
export const postOrderEightDRectificationList = post('/order/eight/d/rectification/list');
export const postOrderEightDRectificationDetail = post('/order/eight/d/rectification/detail');
/**
 * One path covers both saving and updating, so there is no separate create constant.
 */
export const postOrderEightDRectificationSaveOrUpdate = post('/order/eight/d/rectification/saveOrUpdate');
/**
 * icaFeedback and pcaFeedback are whole segments beside feedback, not paths below it, and neither
 * has a batch form here.
 */
export const postOrderEightDRectificationIcaFeedback = post('/order/eight/d/rectification/icaFeedback');
export const postOrderEightDRectificationPcaFeedback = post('/order/eight/d/rectification/pcaFeedback');
export const postOrderEightDRectificationFeedback = post('/order/eight/d/rectification/feedback');
export const postOrderEightDRectificationFeedbackBatch = post('/order/eight/d/rectification/feedback/batch');
/**
 * Here the action comes first, confirm/feedback, whereas the batch form above is feedback/batch.
 */
export const postOrderEightDRectificationConfirmFeedback = post(
  '/order/eight/d/rectification/confirm/feedback',
);
/**
 * The enum group has seven lookups, each with its own path and all through post.
 */
export const postOrderEightDRectificationEnumInternals = post('/order/eight/d/rectification/enum/internals');
export const postOrderEightDRectificationEnumOuters = post('/order/eight/d/rectification/enum/outers');
export const postOrderEightDRectificationEnumSourceOrders = post(
  '/order/eight/d/rectification/enum/sourceOrders',
);
export const postOrderEightDRectificationEnumSourceTypes = post(
  '/order/eight/d/rectification/enum/sourceTypes',
);
export const postOrderEightDRectificationEnumInspections = post(
  '/order/eight/d/rectification/enum/inspections',
);
export const postOrderEightDRectificationEnumJudgments = post('/order/eight/d/rectification/enum/judgments');
export const postOrderEightDRectificationEnumProblemDegrees = post(
  '/order/eight/d/rectification/enum/problemDegrees',
);
