import {messageTarget} from './messageTarget';

test.each([
  [0, undefined, {name: 'MsgDetail', params: {id: 5}}],
  [5, 'order', {name: 'MsgDetail', params: {id: 5}}],
  [1, 'order', {name: 'MycommodityList', params: {keyword: 'N7'}}],
  [1, 'xj', {name: 'InquiryListLayout', params: {keyword: 'N7'}}],
  [1, 'bj', {name: 'InquiryQuotationList', params: {keyword: 'N7'}}],
  [1, undefined, undefined],
] as const)('a message of kind %d about "%s" leads to %j', (type, code, target) =>
  expect(messageTarget(type, {id: 5, code, number: 'N7'})).toEqual(target),
);
