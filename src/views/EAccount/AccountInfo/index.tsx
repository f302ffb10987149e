import {ScrollView, StyleSheet} from 'react-native';
import {PublicApi} from '@/api';
import type {EAccountMemberInfo} from '@/api/types/account';
import {Cell, CellItem} from '@/components/Cell';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {ProgressiveImage} from '@/components/PreviewImage';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useAgreement} from '../useAgreement';
import {type Action, enterpriseGroups, type InfoLine, personGroups} from './groups';

const PERSON = 3;

/** What the payment provider has on record of the member, and what can be bound to his e-account. */
export default function AccountInfo() {
  const styles = useStyles(createStyles);
  const record = useLoaded(() => PublicApi.postPayAllInPayGetMemberInfo(), [], {refreshOnReturn: true});
  return (
    <Page title={formatMessage({id: 'eAccount.info'})}>
      <ScrollView contentContainerStyle={styles.groups}>
        <Loaded of={record}>{member => <Groups member={member} />}</Loaded>
      </ScrollView>
    </Page>
  );
}

function Groups({member}: {member: EAccountMemberInfo}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const openAgreement = useAgreement();
  const {name, cardNo, phone, bankNo, contractNo} = member;

  const actions: Record<Action, () => void> = {
    phone: () =>
      phone ? navigation.navigate('Unbound', {type: 'phone', phone}) : navigation.navigate('Bindphone'),
    card: () =>
      bankNo
        ? navigation.navigate('Unbound', {type: 'bankCard', phone: '', bankNo})
        : navigation.navigate('BindbankCard', {name, cardType: 1, cardNo, phone}),
    agreement: () => openAgreement(contractNo),
  };
  const line = ({label, text, action, picture}: InfoLine) => (
    <CellItem
      key={label}
      title={formatMessage({id: label})}
      value={
        picture === undefined ? text : <ProgressiveImage fullSource={{uri: picture}} style={styles.picture} />
      }
      clickable={Boolean(action)}
      hasArrow={Boolean(action)}
      onPress={action && actions[action]}
    />
  );

  const groups = member.allInMemberType === PERSON ? personGroups(member) : enterpriseGroups(member);
  return groups.map(lines => (
    <Cell key={lines[0].label} customStyle={styles.group}>
      {lines.map(line)}
    </Cell>
  ));
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    groups: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    group: {borderRadius: 8},
    picture: {width: 120, height: 60, borderRadius: 4},
  });
