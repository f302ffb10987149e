import {StyleSheet, Text} from 'react-native';
import {PublicApi} from '@/api';
import type {FormFieldGroup} from '@/api/types/member';
import {BottomBar} from '@/components/BottomBar';
import {answersOf, FieldGroups, firstAnswers} from '@/components/FieldGroups';
import {InputScrollView, whenValid} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {StepBar} from '@/components/StepBar';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {forgetEntries} from '@/services/unsent';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import {useUnsentForm} from '@/services/useUnsentForm';
import {type ChosenRole, IDS, register} from '../JumpLike';
import {useHandedOn} from '../useHandedOn';
import {useComplete} from '../useNextStep';

/** Last step to a new account: what its role has to tell. */
export default function Store() {
  const styles = useStyles(createStyles);
  const role = useHandedOn<ChosenRole>(IDS);
  return (
    <Page title={<StepBar step={4} />}>
      <Text accessibilityRole="header" style={styles.title}>
        {formatMessage({id: 'register.store.title'})}
      </Text>
      <Loaded of={role}>{chosen => <RoleForm role={chosen} />}</Loaded>
    </Page>
  );
}

function RoleForm({role}: {role: ChosenRole}) {
  const {memberRoleId: roleId} = role;
  const form = useLoaded(() => PublicApi.getMemberMobileRegisterDetail({roleId}), [roleId]);
  return <Loaded of={form}>{groups => <Fields groups={groups} role={role} />}</Loaded>;
}

function Fields({groups, role}: {groups: FormFieldGroup[]; role: ChosenRole}) {
  const complete = useComplete();
  const form = useUnsentForm(firstAnswers(groups), {name: `role ${role.memberRoleId}`});
  const [submit, isSending] = useSave(
    (values: Record<string, unknown>) => register(role, answersOf(groups, values)),
    {tell: forgetEntries, next: complete},
  );
  return (
    <>
      <InputScrollView>
        <FieldGroups groups={groups} form={form} />
      </InputScrollView>
      <BottomBar
        buttons={[
          {
            label: formatMessage({id: 'register.store.submit'}),
            loading: isSending,
            onPress: whenValid(form, submit),
          },
        ]}
      />
    </>
  );
}

const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    title: {
      paddingHorizontal: paddings['padding-m'],
      paddingVertical: paddings['padding-s'],
      fontSize: 24,
      lineHeight: 34,
      fontWeight: 'bold',
      color: fonts.black1,
      backgroundColor: colors.background,
    },
  });
