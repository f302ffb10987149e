import type {ApplyCondition} from '@/api/types/member';
import {Dialog} from '@/components/Dialog';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {type Owner, STANDING} from './standing';

/** Where applying is offered. The two differ in their words alone, beside what the panel heeds. */
const PLACES = {
  panel: {texts: 'shopView.about.applyComponent', tellsReason: true, heedsDisabled: true},
  page: {texts: 'shopView.about.apply', tellsReason: false, heedsDisabled: false},
} as const;

/** Leads somebody who isn't logged in to the login, or to a new account. */
export function useAskToLogIn() {
  const navigation = usePageNavigation();
  return (
    texts = {
      content: formatMessage({id: 'member.ts.need_login'}),
      cancelText: formatMessage({id: 'member.btn.zc_accont'}),
      okText: formatMessage({id: 'member.btn.login'}),
    },
  ) =>
    Dialog.info({
      ...texts,
      onCancel: () => navigation.navigate('Register'),
      onOk: () => navigation.navigate('Login'),
    });
}

/**
 * What a press on an apply button does: it opens the application form, or says why it can't. Whoever has never applied
 * may have no `condition` at all, so a page offers the button only once the gateway has answered.
 */
export function useApplyForMembership(
  {memberId, roleId}: Owner,
  condition: ApplyCondition | null | undefined,
  place: keyof typeof PLACES,
) {
  const navigation = usePageNavigation();
  const {userStore} = useStores();
  const askToLogIn = useAskToLogIn();
  const {texts, tellsReason, heedsDisabled} = PLACES[place];
  const status = Number(condition?.status ?? STANDING.none);

  const openForm = () =>
    navigation.navigate('NewMemberInfoEditShop', {
      upperMemberId: Number(memberId),
      upperRoleId: Number(roleId),
      status,
    });

  return () => {
    if (heedsDisabled && condition?.disabled) return;
    if (!userStore.userInfo) {
      askToLogIn({
        content: formatMessage({id: `${texts}.setModalText.3`}),
        cancelText: formatMessage({id: `${texts}.setModalLeftText.2`}),
        okText: formatMessage({id: `${texts}.setModalRightText.3`}),
      });
      return;
    }
    // The shop or channel itself is still unknown.
    if (!memberId || !roleId) return;
    if (status === STANDING.underReview) {
      Dialog.info({
        content: formatMessage({id: `${texts}.setModalText.1`}),
        cancelText: null,
        okText: formatMessage({id: `${texts}.setModalRightText.1`}),
      });
    } else if (status === STANDING.rejected) {
      Dialog.info({
        content: formatMessage({id: `${texts}.setModalText.2`}) + ((tellsReason && condition?.msg) || ''),
        cancelText: formatMessage({id: `${texts}.setModalLeftText.1`}),
        okText: formatMessage({id: `${texts}.setModalRightText.2`}),
        onOk: openForm,
      });
    } else {
      openForm();
    }
  };
}
