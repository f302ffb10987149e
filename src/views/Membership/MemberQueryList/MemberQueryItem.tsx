import {StyleSheet, Text, View} from 'react-native';
import type {MembershipRecord} from '@/api/types/member';
import {AppButton} from '@/components/AppButton';
import {Avatar} from '@/components/Avatar';
import {Badge} from '@/components/Badge';
import {Descriptions, DescriptionsItem} from '@/components/Descriptions';
import {TagLabel} from '@/components/TagLabel';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';
import {
  LEVEL_TYPE_PLATFORM,
  MEMBER_STATUS_TEXT_COLOR_MAP,
  OUTER_STATUS_AUDIT_FAILED,
  OUTER_STATUS_BADGE_MAP,
} from '../constants';

type Props = {record: MembershipRecord; onOpen: () => void; onEdit: () => void};

/** One of the user's memberships. Where its review has failed, what it lacks can be mended. */
export function MemberQueryItem({record, onOpen, onEdit}: Props) {
  const styles = useStyles(createStyles);
  const isPlatform = record.levelTypeEnum === LEVEL_TYPE_PLATFORM;
  const item = (label: TextId, value: string) => (
    <DescriptionsItem label={formatMessage({id: label})} numberOfLines={1}>
      {value}
    </DescriptionsItem>
  );
  return (
    <View style={styles.card}>
      <Tappable onPress={onOpen} style={styles.open}>
        <View style={styles.head}>
          <Avatar logo={record.logo} size={36} />
          <View style={styles.who}>
            <Text numberOfLines={2} style={styles.name}>
              {record.name}
            </Text>
            {Boolean(record.roleName) && <TagLabel type="default" name={record.roleName} />}
          </View>
          <Text style={[styles.status, {color: MEMBER_STATUS_TEXT_COLOR_MAP[record.status]}]}>
            {record.statusName}
          </Text>
        </View>
        <Descriptions column={1} labelWidth={88}>
          {item('member.member.gs', record.levelTypeName)}
          {item('member.member.type', record.memberTypeName)}
          {item('member.member.lv', record.levelTag)}
          {item('member.member.lv_type', record.levelTypeName)}
        </Descriptions>
      </Tappable>
      <View style={styles.foot}>
        <Badge color={OUTER_STATUS_BADGE_MAP[record.outerStatus]} text={record.outerStatusName} />
        {record.outerStatus === OUTER_STATUS_AUDIT_FAILED && (
          <AppButton round plain type="primary" size="small" onPress={onEdit}>
            {formatMessage({id: isPlatform ? 'member.btn.edit' : 'member.btn.edit_again'})}
          </AppButton>
        )}
      </View>
    </View>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, padding: paddings['padding-s']},
    open: {gap: margins['margin-s']},
    head: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-s']},
    who: {
      flex: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      columnGap: margins['margin-xs'],
      rowGap: margins['margin-xxs'],
    },
    name: {flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: '600', color: fonts.black1},
    status: {fontSize: 13, color: fonts.black2},
    foot: {
      minHeight: 40,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: margins['margin-s'],
      paddingTop: paddings['padding-s'],
      borderTopWidth: 1,
      borderTopColor: colors.border,
    },
  });
