import type {FormFieldGroup, MemberType} from '../../src/api/types/member';
import {field, options} from './formFields';

/** Enterprises choose among roles; who buys for himself has one, and no form to fill in. */
export const memberTypes: MemberType[] = [
  {
    memberType: 1,
    memberTypeName: '企业会员',
    memberRoleVOList: [
      {memberRoleId: 3301, memberRoleName: '采购商'},
      {memberRoleId: 3302, memberRoleName: '供应商'},
      {memberRoleId: 3303, memberRoleName: '物流服务商'},
    ],
  },
  {
    memberType: 2,
    memberTypeName: '个人会员',
    memberRoleVOList: [{memberRoleId: 3304, memberRoleName: '个人买家'}],
  },
];

const company: FormFieldGroup = {
  groupName: '企业信息',
  elements: [
    field('companyName', '企业名称', 'string', {fieldRemark: '与营业执照一致的企业全称'}),
    field('employees', '员工人数', 'long', {fieldLength: 6, fieldRemark: '在职员工人数'}),
    field('companyType', '企业类型', 'select', {
      fieldEnum: [
        {label: '有限责任公司', value: 'LTD_1'},
        {label: '股份有限公司', value: 'LTD_2'},
        {label: '个体工商户', value: 'SOLE'},
      ],
      fieldValue: 'LTD_1',
    }),
    field('area', '注册地区', 'area'),
    field('license', '营业执照', 'file', {fieldRemark: '加盖公章的营业执照照片'}),
  ],
};

const buying: FormFieldGroup = {
  groupName: '采购信息',
  elements: [
    field('purposes', '采购用途', 'checkbox', {
      fieldEnum: options('办公自用', '门店零售', '项目工程'),
    }),
    field('invoice', '发票类型', 'radio', {fieldEnum: options('普通发票', '增值税专用发票')}),
    field('contacts', '联系人', 'list', {
      configs: [
        field('name', '姓名', 'string', {fieldLength: 20, fieldRemark: '请输入联系人姓名'}),
        field('job', '职务', 'radio', {fieldEnum: options('负责人', '采购员')}),
      ],
    }),
    // A kind that is newer than the app.
    field('yearlyAmount', '年采购额(万元)', 'slider', {fieldRemark: '预计的年采购额'}),
  ],
};

/** What each role is asked for. */
export const registrationForms: Record<number, FormFieldGroup[]> = {
  3301: [company, buying],
  3302: [company],
  3303: [],
  3304: [],
};
