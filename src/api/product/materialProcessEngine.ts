/*
 * Binds the paged and the single lookup of material process engines.
 */
import {get} from '../endpoint';

export const getProductMaterialProcessEnginePage = get('/product/material/process/engine/page');
export const getProductMaterialProcessEngineGet = get('/product/material/process/engine/get');
