import {get, memberPost, Refusal} from '../route';

const versions = [
  {
    id: 12,
    version: 'v1.0.0',
    type: 0,
    installPack: 'https://app.velmora.example/velmora-1.0.0.apk',
    content:
      '<h3>维洛商城 1.0.0</h3><p>1. 首页支持多商城切换，企业采购和个人选购各有一套。</p><p>2. 进货单按店铺分组，支持批量结算。</p><p>3. 修复部分机型图片显示模糊的问题。</p>',
  },
];

export const accountRoutes = [
  get('/manage/mobile/app/version/find/new', {}, () => versions[0]),
  get('/manage/mobile/app/version/find', {id: 'id'}, ({id}) => {
    const version = versions.find(version => version.id === id);
    if (!version) throw new Refusal('版本不存在');
    return version;
  }),
  memberPost('/member/mobile/business/logo/add', {logo: 'text'}, ({logo}, {member}) => {
    member.logo = logo;
  }),
];
