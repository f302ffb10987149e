import {rfqBody, valuesOf} from './rfqValues';

const line = {commodityId: 1012, unit: '台', purchaseCount: 2, memberId: 4002, memberRoleId: 4202};

test('a stored request goes back as it came, without what was unticked or never stored', () => {
  const source = {
    id: 7101,
    details: '咖啡机',
    voucherTime: 1,
    quotationAsTime: 0,
    inquiryListProductRequests: [
      {...line, productId: 1, productName: '咖啡机', minOrder: 1},
      {...line, productId: 2, productName: '电饭煲', isDeleted: true},
    ],
    enclosureUrls: [{name: '现场照片.jpg', url: 'https://files.example/a1b2.jpg'}],
  };
  const values = valuesOf(source);
  values.enclosures.push({...values.enclosures[0], status: 'error', uri: 'file:///phone/1.jpg'});
  expect(rfqBody(values, source)).toEqual({
    ...{id: 7101, details: '咖啡机', voucherTime: 1, fullAddress: '', fullAddressId: ''},
    ...{deliveryTime: '', quotationAsTime: ''},
    inquiryListProductRequests: [{...line, productId: 1, productName: '咖啡机'}],
    enclosureUrls: source.enclosureUrls,
    ...{offer: '', paymentType: '', taxes: '', logistics: '', packRequire: '', otherRequire: ''},
  });
});
