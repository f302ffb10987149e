import {get, post} from '../endpoint';

export const getMemberCustomerComplaintStatusList = get('/member/customer/complaint/statusList');
export const getMemberCustomerComplaintSubGet = get('/member/customer/complaint/sub/get');
export const getMemberCustomerComplaintSubMembers = get('/member/customer/complaint/sub/members');
export const getMemberCustomerComplaintSubPage = get('/member/customer/complaint/sub/page');
export const getMemberCustomerComplaintUpperGet = get('/member/customer/complaint/upper/get');
export const getMemberCustomerComplaintUpperPage = get('/member/customer/complaint/upper/page');
export const postMemberCustomerComplaintSubAdd = post('/member/customer/complaint/sub/add');
export const postMemberCustomerComplaintSubDelete = post('/member/customer/complaint/sub/delete');
export const postMemberCustomerComplaintSubSend = post('/member/customer/complaint/sub/send');
export const postMemberCustomerComplaintSubSubmit = post('/member/customer/complaint/sub/submit');
export const postMemberCustomerComplaintSubUpdate = post('/member/customer/complaint/sub/update');
export const postMemberCustomerComplaintUpperAdd = post('/member/customer/complaint/upper/add');
export const postMemberCustomerComplaintUpperDelete = post('/member/customer/complaint/upper/delete');
export const postMemberCustomerComplaintUpperSend = post('/member/customer/complaint/upper/send');
export const postMemberCustomerComplaintUpperSubmit = post('/member/customer/complaint/upper/submit');
export const postMemberCustomerComplaintUpperUpdate = post('/member/customer/complaint/upper/update');
