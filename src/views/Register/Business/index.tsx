import type {MemberType} from '@/api/types/member';
import {FormPage} from '@/components/FormPage';
import {Toast} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {MainButton} from '@/components/MainButton';
import {StepBar} from '@/components/StepBar';
import {setAsyncStorage} from '@/services/storage';
import {formatMessage} from '@/services/text';
import {useSubmit} from '@/services/useSubmit';
import {useUnsent} from '@/services/useUnsent';
import {ChoiceTiles} from '../ChoiceTiles';
import {IDS, ROLE_LIST} from '../JumpLike';
import {useHandedOn} from '../useHandedOn';
import {useNextStep} from '../useNextStep';

/** Third step to a new account: the role that its member plays. */
export default function Business() {
  const type = useHandedOn<MemberType>(ROLE_LIST);
  const title = formatMessage({id: 'register.business.title'});
  const goOn = useNextStep();
  const [chosen, choose] = useUnsent<number | undefined>(undefined);

  const [submit, isSending] = useSubmit(async ({memberType, memberRoleVOList}: MemberType) => {
    const role = memberRoleVOList.find(({memberRoleId}) => memberRoleId === chosen);
    if (!role) return void Toast.show(formatMessage({id: 'register.business.show'}));
    await setAsyncStorage(IDS, {memberType, memberRoleId: role.memberRoleId});
    await goOn(3);
  });

  return (
    <FormPage title={title} steps={<StepBar step={3} />} isBusy={isSending}>
      <Loaded of={type} isEmpty={({memberRoleVOList}) => !memberRoleVOList?.length}>
        {data => (
          <>
            <ChoiceTiles
              label={title}
              options={data.memberRoleVOList.map(role => ({
                id: role.memberRoleId,
                name: role.memberRoleName,
              }))}
              chosen={chosen}
              onChoose={choose}
            />
            <MainButton onPress={() => submit(data)}>
              {formatMessage({id: 'register.business.submit'})}
            </MainButton>
          </>
        )}
      </Loaded>
    </FormPage>
  );
}
