/*
 * Binds the mobile counterpart of the existence check in materialProcess.ts.
 */
import {get} from '../endpoint';

export const getProductMobileMaterialProcessIsExistMaterialProcess = get(
  '/product/mobile/material/process/is/exist/material/process',
);
