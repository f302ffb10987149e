import type {MessageKind} from '../../src/api/types/message';
import {sampleMessages} from '../data/messages';
import {kept, type MemberCall, memberGet, memberPost, page, Refusal} from '../route';

const KINDS: MessageKind[] = ['system', 'trade', 'purchase', 'afterSale', 'capital', 'notice'];

/** What each member has been told. */
const state = kept(() => new Map<number, ReturnType<typeof sampleMessages>>());

function messagesOf(call: MemberCall) {
  const {memberId} = call.member;
  const messages = state(call).get(memberId) ?? sampleMessages();
  state(call).set(memberId, messages);
  return messages;
}

function messageOf(id: number, call: MemberCall) {
  const message = messagesOf(call).find(message => message.id === id);
  if (!message) throw new Refusal('消息不存在或已删除');
  return message;
}

export const messagesRoutes = [
  memberGet('/support/mobile/message/unread/count', {}, (_, call) =>
    Object.fromEntries(
      KINDS.flatMap(kind => {
        const messages = messagesOf(call).filter(message => message.kind === kind);
        return [
          [`${kind}Message`, messages[0]?.content ?? ''],
          [`${kind}Unread`, messages.filter(({status}) => status === 0).length],
        ];
      }),
    ),
  ),
  ...KINDS.map(kind =>
    memberGet(`/support/mobile/message/${kind}/page`, {current: 'id', pageSize: 'id'}, (paging, call) =>
      page(
        messagesOf(call).filter(message => message.kind === kind),
        paging,
      ),
    ),
  ),
  memberGet('/support/mobile/message/get', {id: 'id'}, ({id}, call) => messageOf(id, call)),
  memberPost('/support/mobile/message/read', {id: 'number'}, ({id}, call) => {
    messageOf(id, call).status = 1;
  }),
  memberPost('/support/mobile/message/readAll', {}, (_, call) => {
    for (const message of messagesOf(call)) message.status = 1;
  }),
];
