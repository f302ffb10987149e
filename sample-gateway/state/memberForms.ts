import type {FormAnswers, FormFieldGroup} from '../../src/api/types/member';
import {field, options} from '../data/formFields';
import {type Call, kept} from '../route';

/** What members tell of themselves, in the fields of every kind. */
const FORM: FormFieldGroup[] = [
  {
    groupName: '企业信息',
    elements: [
      field('companyName', '企业名称', 'string', {fieldEmpty: 0, fieldRemark: '与营业执照一致的企业全称'}),
      field('employees', '员工人数', 'long', {fieldLength: 6, fieldRemark: '在职员工人数'}),
      field('companyType', '企业类型', 'select', {
        fieldEnum: options('有限责任公司', '股份有限公司', '个体工商户'),
      }),
      field('registerArea', '注册地区', 'area'),
      field('license', '营业执照', 'upload', {fieldEmpty: 0, fieldRemark: '加盖公章的营业执照照片'}),
    ],
  },
  {
    groupName: '采购信息',
    elements: [
      field('purposes', '采购用途', 'checkbox', {fieldEnum: options('办公自用', '门店零售', '项目工程')}),
      field('isInvoiced', '需要专票', 'radio', {fieldEnum: options('需要', '不需要')}),
    ],
  },
];

const FIRST_ANSWERS: FormAnswers = {
  companyName: '杭州云栖商贸有限公司',
  employees: 86,
  companyType: 1,
  registerArea: {provinceCode: '330000', cityCode: '330100', districtCode: '330106'},
  license: '/pictures/tile/office.svg',
  purposes: [1, 3],
  isInvoiced: 1,
};

const answers = kept(() => new Map<string, FormAnswers>());

/** A form with what the member has answered before; `validateId` names one of his memberships. */
export function memberForm(call: Call, validateId = 0): FormFieldGroup[] {
  const known = answers(call).get(`${call.member?.memberId} ${validateId}`) ?? FIRST_ANSWERS;
  return FORM.map(({groupName, elements}) => ({
    groupName,
    elements: elements?.map(entry => ({...entry, fieldValue: known[entry.fieldName]})),
  }));
}

export const keepAnswers = (detail: FormAnswers, call: Call, validateId = 0) =>
  answers(call).set(`${call.member?.memberId} ${validateId}`, detail);
