import {get, post} from '../endpoint';

export const getProductChannelCommodityGetCommodityList = get('/product/channelCommodity/getCommodityList');
export const getProductChannelCommodityGetCommodityUnitPrice = get(
  '/product/channelCommodity/getCommodityUnitPrice',
);
export const getProductChannelCommodityGetChannelCommodityList = get(
  '/product/channelCommodity/getChannelCommodityList',
);
export const getProductChannelCommodityGetChannelCommodity = get(
  '/product/channelCommodity/getChannelCommodity',
);
export const getProductChannelCommodityGetShop = get('/product/channelCommodity/getShop');
export const getProductChannelCommodityGetShopBatch = get('/product/channelCommodity/getShopBatch');
export const postProductChannelCommodityPublishCommodity = post('/product/channelCommodity/publishCommodity');
export const postProductChannelCommodityBatchPublishCommodity = post(
  '/product/channelCommodity/batchPublishCommodity',
);
export const postProductChannelCommodityBatchOffPublishCommodity = post(
  '/product/channelCommodity/batchOffPublishCommodity',
);
export const postProductChannelCommodityDeleteChannelCommodityPrice = post(
  '/product/channelCommodity/deleteChannelCommodityPrice',
);
export const postProductChannelCommodityDeleteBatchChannelCommodity = post(
  '/product/channelCommodity/deleteBatchChannelCommodity',
);
export const postProductChannelCommodityGetCommodityUnitPriceByChannel = post(
  '/product/channelCommodity/getCommodityUnitPriceByChannel',
);
export const postProductChannelCommodityUpdatePriceChannelCommodity = post(
  '/product/channelCommodity/updatePriceChannelCommodity',
);
export const postProductChannelCommoditySaveChannelCommodity = post(
  '/product/channelCommodity/saveChannelCommodity',
);
