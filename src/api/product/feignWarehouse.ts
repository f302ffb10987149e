/*
 * Binds the warehouse calls under the feign path: reviewing and adding invoices, creating out and
 * enter invoices automatically, and the auto enter lookup, which goes through post as well.
 */
import {post} from '../endpoint';

export const postProductFeignWarehouseInvoicesReview = post('/product/feign/warehouse/invoicesReview');
export const postProductFeignWarehouseAutoCreateOutInvoices = post(
  '/product/feign/warehouse/autoCreateOutInvoices',
);
export const postProductFeignWarehouseAutoCreateEnterInvoices = post(
  '/product/feign/warehouse/autoCreateEnterInvoices',
);
export const postProductFeignWarehouseGetWarehouseAutoEnter = post(
  '/product/feign/warehouse/getWarehouseAutoEnter',
);
export const postProductFeignWarehouseInvoicesAddFeign = post('/product/feign/warehouse/invoicesAddFeign');
