import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {FormPage} from '@/components/FormPage';
import {designColors, Icons, Toast} from '@/components/kit';
import {MainButton} from '@/components/MainButton';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSubmit} from '@/services/useSubmit';
import {useStores} from '@/stores';
import type {LoginParams} from '../routes';
import {useFinishLogin} from '../useFinishLogin';

/** A user who may act in several roles picks one before he goes on. */
export default function Role({route}: PageProps<LoginParams, 'Role'>) {
  const styles = useStyles(createStyles);
  const {roles, redirect} = route.params;
  const {userStore} = useStores();
  const {finishRoleChoice} = useFinishLogin(redirect);
  const [chosen, setChosen] = useState(0);

  // As with a login: what the gateway has accepted counts, also for who has gone back meanwhile.
  const [submit, isSending] = useSubmit(async () => {
    const {code, message, data} = await PublicApi.postMemberMobileLoginRoleSwitch({
      roleId: roles[chosen].roleId,
      shopType: userStore.shopAndSite?.shopType,
    });
    if (code !== CODE_SUCCESS) return void Toast.show(message || formatMessage({id: 'common.saveRefused'}));
    await finishRoleChoice(data);
  });

  return (
    <FormPage hasLeft={false} title={formatMessage({id: 'role.title'})} isBusy={isSending}>
      <Text style={styles.tip}>{formatMessage({id: 'role.tips'})}</Text>
      <View accessibilityRole="radiogroup" style={styles.roles}>
        {roles.map(({roleId, roleName}, index) => (
          <Tappable
            key={roleId}
            accessibilityRole="radio"
            aria-checked={index === chosen}
            onPress={() => setChosen(index)}
            style={[styles.role, index === chosen && styles.chosen]}
          >
            <View style={styles.picture}>
              <Icons name="user" size={40} color={styles.chosen.borderColor} />
            </View>
            <Text style={styles.name}>
              {roleName || formatMessage({id: 'role.unnamed', number: index + 1})}
            </Text>
          </Tappable>
        ))}
      </View>
      <MainButton onPress={submit}>{formatMessage({id: 'role.button'})}</MainButton>
    </FormPage>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    tip: {fontSize: 12, color: fonts.black3},
    roles: {marginTop: margins['margin-l'], gap: margins['margin-m']},
    role: {
      alignItems: 'center',
      gap: margins['margin-s'],
      paddingVertical: paddings['padding-l'],
      borderRadius: 8,
      borderWidth: 1,
      borderColor: 'transparent',
      backgroundColor: '#FAFBFC',
    },
    chosen: {borderColor: designColors.DESIGN_GREEN, backgroundColor: '#E4F7EF'},
    picture: {
      width: 80,
      height: 80,
      borderRadius: 40,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.background,
    },
    name: {fontSize: 16, fontWeight: '500', textAlign: 'center', color: fonts.black1},
  });
