import {PublicApi} from '@/api';
import type {MemberType} from '@/api/types/member';
import {FormPage} from '@/components/FormPage';
import {Loaded} from '@/components/Loaded';
import {MainButton} from '@/components/MainButton';
import {StepBar} from '@/components/StepBar';
import {setAsyncStorage} from '@/services/storage';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSubmit} from '@/services/useSubmit';
import {useUnsent} from '@/services/useUnsent';
import {ChoiceTiles} from '../ChoiceTiles';
import {BUSINESS_TYPES} from '../JumpLike';
import {useNextStep} from '../useNextStep';

/** Second step to a new account: what kind of member it belongs to. */
export default function Identity() {
  const types = useLoaded(() => PublicApi.getMemberMobileRegisterType(), []);
  const [chosen, choose] = useUnsent<number | undefined>(undefined);
  const goOn = useNextStep();
  const [submit, isSending] = useSubmit(async (type: MemberType) => {
    await setAsyncStorage(BUSINESS_TYPES, type);
    await goOn(2);
  });

  const title = formatMessage({id: 'register.identity.title'});
  return (
    <FormPage title={title} steps={<StepBar step={2} />} isBusy={isSending}>
      <Loaded of={types}>
        {list => {
          const type = list.find(({memberType}) => memberType === chosen) ?? list[0];
          return (
            <>
              <ChoiceTiles
                hasPicture
                label={title}
                options={list.map(({memberType, memberTypeName}) => ({id: memberType, name: memberTypeName}))}
                chosen={type.memberType}
                onChoose={choose}
              />
              <MainButton onPress={() => submit(type)}>
                {formatMessage({id: 'register.identity.button'})}
              </MainButton>
            </>
          );
        }}
      </Loaded>
    </FormPage>
  );
}
