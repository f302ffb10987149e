import {useMemo} from 'react';
import type {FormFieldGroup} from '@/api/types/member';
import {BottomBar} from '@/components/BottomBar';
import {answersOf, FieldGroups, firstAnswers} from '@/components/FieldGroups';
import {InputScrollView, Toast, whenValid} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {usePageNavigation} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import {useUnsentForm} from '@/services/useUnsentForm';
import {type FormCode, MEMBER_FORMS} from './memberForms';

/** Each of the three pages has parameters of its own, which its entry in the table reads. */
type Props = {route: {name: FormCode; params: object}};
type Form = ReturnType<(typeof MEMBER_FORMS)[FormCode]>;

/** What a member tells of himself, in a form that the gateway lays out. */
export default function MemberForm({route: {name, params}}: Props) {
  // Who applies to another shop meanwhile, from a friend's link for example, finds that shop's form.
  const form = useMemo(() => MEMBER_FORMS[name](params as never), [name, params]);
  const loaded = useLoaded(async () => {
    const reply = await form.load();
    return {...reply, data: Array.isArray(reply.data) ? reply.data : reply.data?.groups};
  }, [form]);
  return (
    <Page title={formatMessage({id: form.title})}>
      <Loaded of={loaded}>{groups => <Fields groups={groups} form={form} />}</Loaded>
    </Page>
  );
}

type FieldsProps = {groups: FormFieldGroup[]; form: Form};

function Fields({groups, form: {label, submit, success, send, tell, next, home}}: FieldsProps) {
  const navigation = usePageNavigation();
  const form = useUnsentForm(firstAnswers(groups));
  function leave() {
    const {routes} = navigation.getState();
    if (home && routes.at(-2)?.name === home) navigation.goBack();
    // Back to the page that has opened the form, where that lies below.
    else if (next) navigation.popTo(next.name as 'MemberInfo', next.params as undefined);
  }
  const [save, isSaving] = useSave(
    async (values: Record<string, unknown>) => {
      const reply = await send(answersOf(groups, values));
      if (!success && reply.code === CODE_SUCCESS) Toast.show(reply.message);
      return reply;
    },
    {
      success: success && formatMessage({id: success}),
      tell,
      next: next ? leave : 'back',
      after: 2,
    },
  );
  return (
    <>
      <InputScrollView>
        <FieldGroups groups={groups} form={form} labelOf={field => field[label]} />
      </InputScrollView>
      <BottomBar
        buttons={[{label: formatMessage({id: submit}), loading: isSaving, onPress: whenValid(form, save)}]}
      />
    </>
  );
}
