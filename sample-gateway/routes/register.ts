import {memberTypes, registrationForms} from '../data/registration';
import {get, post, Refusal} from '../route';
import {sendCode, useCode} from '../state/codes';
import {addMember, checkFree, checkPhone, decrypt, readPassword} from '../state/members';

const PHONE = {countryCode: 'text', phone: 'text'} as const;

function formOf(roleId: number) {
  const form = registrationForms[roleId];
  if (!form) throw new Refusal('该角色暂未开放注册');
  return form;
}

/** The road to a new account. */
export const registerRoutes = [
  get('/member/mobile/register/phone/check', PHONE, ({phone}, call) => checkFree({phone}, call)),
  post('/member/mobile/register/sms', PHONE, ({phone}, call) => {
    checkPhone(decrypt(phone));
    sendCode(decrypt(phone), call);
  }),
  get('/member/mobile/register/type', {}, () => memberTypes),
  get('/member/mobile/register/detail', {roleId: 'id'}, ({roleId}) => formOf(roleId)),
  post(
    '/member/mobile/register',
    {
      ...PHONE,
      smsCode: 'text',
      password: 'text',
      email: 'text?',
      memberType: 'number',
      memberRoleId: 'number',
      registerSource: 'number',
      detail: 'record',
    },
    ({phone, smsCode, email = '', memberType, memberRoleId, detail, ...fields}, call) => {
      const type = memberTypes.find(type => type.memberType === memberType);
      const role = type?.memberRoleVOList.find(role => role.memberRoleId === memberRoleId);
      if (!role) throw new Refusal('请选择会员类型和角色');
      const asksForCompany = formOf(memberRoleId).length > 0;
      const company = String(detail.companyName ?? '').trim();
      if (asksForCompany && !company) throw new Refusal('请填写企业名称');
      checkFree({phone, mail: email}, call);
      const password = readPassword(fields.password);
      useCode(phone, smsCode, call);
      // The platform's review takes no time here.
      const roles = [{roleId: memberRoleId, roleName: role.memberRoleName}];
      addMember({phone, mail: email, password, company, userType: memberType, roles}, call);
    },
  ),
];
