import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {MemberProfile} from '@/api/types/member';
import {Avatar} from '@/components/Avatar';
import {Cell, CellItem} from '@/components/Cell';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {SectionCard} from '@/components/SectionCard';
import {TagLabel} from '@/components/TagLabel';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {GroupField} from './GroupField';

const BASICS: [TextId, keyof MemberProfile][] = [
  ['member.name.dl_accont', 'account'],
  ['member.name.zc_phone', 'phone'],
  ['member.name.zc_email', 'email'],
  ['member.name.sq_time', 'createTime'],
];
const CHANNEL: [TextId, keyof MemberProfile][] = [
  ['member.name.qd_jb', 'channelLevelTag'],
  ['member.name.qd_type', 'channelTypeName'],
  ['member.name.dl_ds', 'areas'],
  ['member.name.qd_ms', 'remark'],
];

/** What the platform knows of the member. The parts that he has told himself can be changed. */
export default function MemberInfo() {
  const styles = useStyles(createStyles);
  const {shopAndSite, currentSelfMallInfo} = useStores().userStore;
  const profile = useLoaded(
    () =>
      PublicApi.getMemberMobileInfoDetailBasic({
        shopType: shopAndSite?.shopType ?? '',
        shopProperty: shopAndSite?.property ?? '',
        upperMemberId: currentSelfMallInfo?.memberId,
        upperRoleId: currentSelfMallInfo?.memberRoleId,
      }),
    [shopAndSite, currentSelfMallInfo],
    {refreshOnReturn: true},
  );

  const section = (title: TextId, rows: [TextId, keyof MemberProfile][], data: MemberProfile) => (
    <SectionCard title={formatMessage({id: title})} bodyStyle={styles.rows}>
      <Cell>
        {rows.map(([label, field]) => (
          <CellItem key={field} title={formatMessage({id: label})} value={textOf(data[field])} />
        ))}
      </Cell>
    </SectionCard>
  );
  return (
    <Page title={formatMessage({id: 'member.info.member'})}>
      <Loaded of={profile}>
        {data => (
          <ScrollView contentContainerStyle={styles.content}>
            <HeadCard profile={data} />
            {section('member.info.jb', BASICS, data)}
            {section('member.info.qd', CHANNEL, data)}
            {data.groups?.map(({groupName, elements}, position) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: groups may share a name, and keep their places.
              <SectionCard key={position} title={groupName} bodyStyle={styles.rows}>
                <Cell>
                  {elements?.map(field => (
                    <GroupField key={field.fieldName} field={field} />
                  ))}
                </Cell>
              </SectionCard>
            ))}
          </ScrollView>
        )}
      </Loaded>
    </Page>
  );
}

const textOf = (value: unknown) =>
  (Array.isArray(value) ? value.join(',') : String(value ?? '')) || formatMessage({id: 'member.status.w'});

function HeadCard({profile: {logo, name, outerStatusName, groups}}: {profile: MemberProfile}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  return (
    <View style={styles.head}>
      <Avatar logo={logo} />
      <View style={styles.who}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        {Boolean(outerStatusName) && (
          <View style={styles.state}>
            <TagLabel type="danger" name={outerStatusName} />
          </View>
        )}
      </View>
      {groups?.length > 0 && (
        <Tappable hitSlop={12} onPress={() => navigation.navigate('NewMemberInfoEdit')} style={styles.edit}>
          <Text style={styles.editText}>{formatMessage({id: 'member.btn.edit'})}</Text>
          <Icons name="right" size={12} color={science.fonts.black3} />
        </Tappable>
      )}
    </View>
  );
}

const createStyles = ({card, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    head: {
      ...card,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
    },
    who: {flex: 1, gap: margins['margin-xxs']},
    name: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: fonts.black1},
    state: {flexDirection: 'row'},
    edit: {flexDirection: 'row', alignItems: 'center', gap: 2},
    editText: {fontSize: 13, color: fonts.black2},
    rows: {paddingHorizontal: 0, paddingVertical: 0},
  });
