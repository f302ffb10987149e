import {userRecord} from '../data/userRecord';
import {get, memberGet} from '../route';

export const loginRoutes = [
  memberGet('/member/mobile/login/reget', {}, (_, {member, token}) => userRecord(member, token)),
  get('/manage/mobile/app/version/find/new', {}, () => ({
    id: 12,
    version: 'v1.0.0',
    type: 0,
    installPack: 'https://app.velmora.example/velmora-1.0.0.apk',
  })),
];
