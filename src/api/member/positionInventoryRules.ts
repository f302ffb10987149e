import {get, post} from '../endpoint';

export const getMemberPositionInventoryRulesList = get('/member/positionInventory/rules/list');
export const getMemberPositionInventoryRulesPage = get('/member/positionInventory/rules/page');
export const postMemberPositionInventoryRulesUpdateMaterialInventory = post(
  '/member/positionInventory/rules/updateMaterialInventory',
);
export const postMemberPositionInventoryRulesUpdatePositionInventory = post(
  '/member/positionInventory/rules/updatePositionInventory',
);
