import {PublicApi} from '@/api';
import type {FormAnswer, FormAnswers, FormFieldGroup} from '@/api/types/member';
import type {AppParams} from '@/services/navigation';
import type {ApiReply} from '@/services/request';
import type {TextId} from '@/services/text';
import type {StackEntry} from '@/services/useStackReset';
import type {MembershipParams} from '../routes';

export type FormCode = 'MemberInfoEdit' | 'NewMemberInfoEdit' | 'NewMemberInfoEditShop';

type MemberForm = {
  title: TextId;
  submit: TextId;
  /** Which of a field's names the form shows. */
  label: 'fieldLocalName' | 'fieldCNName';
  load: () => Promise<ApiReply<FormFieldGroup[] | {groups: FormFieldGroup[]}>>;
  send: (answers: FormAnswers) => Promise<ApiReply<unknown>>;
  /** Said when it is sent; otherwise what the gateway says. */
  success?: TextId;
  /** Learns of a success. */
  tell?: () => void;
  /** Where it leads; back without it. */
  next?: StackEntry;
  /** Has the page of `next` as a tab: the form that was opened there leads back to it. */
  home?: keyof AppParams;
};

/** An area stays the record that it is; everything else goes out as text. */
const asText = (answer: FormAnswer | undefined): FormAnswer =>
  typeof answer === 'object' && !Array.isArray(answer) ? answer : String(answer ?? '');

const REJECTED = 3;

/** The forms of a member, by the page that shows them. */
export const MEMBER_FORMS: {[Code in FormCode]: (params: MembershipParams[Code]) => MemberForm} = {
  /** The member's own data. */
  NewMemberInfoEdit: () => ({
    title: 'member.member_info.edit',
    submit: 'member.btn.sub_sh',
    label: 'fieldLocalName',
    load: () => PublicApi.getMemberMobileInfoDetailUpdateGet(),
    send: detail => PublicApi.postMemberMobileInfoDetailUpdate({detail}),
    next: {name: 'MemberInfo'},
  }),
  /** The application for membership of a shop, also one that was rejected and is sent anew. */
  NewMemberInfoEditShop({upperMemberId, upperRoleId, status}) {
    const upper = {upperMemberId, upperRoleId, status};
    const isAgain = Number(status) === REJECTED;
    return {
      title: 'member.member_info.write',
      submit: 'member.btn.sub_sh',
      label: 'fieldLocalName',
      load: () =>
        isAgain
          ? PublicApi.getMemberMobileInfoDepositDetail(upper)
          : PublicApi.getMemberMobileInfoApplyDepositDetail(upper),
      send: depositDetails =>
        isAgain
          ? PublicApi.postMemberMobileInfoDepositDetailUpdate({...upper, depositDetails})
          : PublicApi.postMemberMobileInfoApply({...upper, depositDetails}),
      next: {name: 'ShopApply', params: {shopInfo: {memberId: upperMemberId, roleId: upperRoleId}}},
      home: 'ShopHome',
    };
  },
  /** The data of one membership whose review has failed. */
  MemberInfoEdit({memberId, validateId, onRefresh}) {
    const ids = {memberId: Number(memberId), validateId: Number(validateId)};
    return {
      title: 'member.member_info.edit',
      submit: 'member.btn.sub_sh',
      label: 'fieldCNName',
      load: () => PublicApi.getMemberMobileInfoDetailUpdateGet({memberId, validateId}),
      send(answers) {
        const detail = Object.fromEntries(
          Object.entries(answers).map(([name, answer]) => [name, asText(answer)]),
        );
        return PublicApi.postMemberMobileInfoDetailUpdate({...ids, detail});
      },
      success: 'member.info.edit_sub_success',
      tell: onRefresh,
    };
  },
};
