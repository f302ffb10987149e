import {get, post} from '../endpoint';

export const getMemberComplaintStatusList = get('/member/complaint/statusList');
export const getMemberComplaintSubGet = get('/member/complaint/sub/get');
export const getMemberComplaintSubMembers = get('/member/complaint/sub/members');
export const getMemberComplaintSubPage = get('/member/complaint/sub/page');
export const getMemberComplaintUpperGet = get('/member/complaint/upper/get');
export const getMemberComplaintUpperPage = get('/member/complaint/upper/page');
export const postMemberComplaintSubAdd = post('/member/complaint/sub/add');
export const postMemberComplaintSubDelete = post('/member/complaint/sub/delete');
export const postMemberComplaintSubSend = post('/member/complaint/sub/send');
export const postMemberComplaintSubSubmit = post('/member/complaint/sub/submit');
export const postMemberComplaintSubUpdate = post('/member/complaint/sub/update');
export const postMemberComplaintUpperAdd = post('/member/complaint/upper/add');
export const postMemberComplaintUpperDelete = post('/member/complaint/upper/delete');
export const postMemberComplaintUpperSend = post('/member/complaint/upper/send');
export const postMemberComplaintUpperSubmit = post('/member/complaint/upper/submit');
export const postMemberComplaintUpperUpdate = post('/member/complaint/upper/update');
