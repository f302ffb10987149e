import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {Icons} from '@/components/kit';
import {SectionCard} from '@/components/SectionCard';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {numFormat} from '@/services/money';
import {formatMessage, joinTexts, type TextId} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import type {PointsOrderData} from '../routes';
import type {PointsKind} from './usePointsPurchase';

const KINDS: {kind: PointsKind; title: TextId; icon: 'star' | 'user'; color: string}[] = [
  {kind: 'platformScore', title: 'shop.integral.platform', icon: 'star', color: '#EA8000'},
  {kind: 'memberScore', title: 'shop.integral.member', icon: 'user', color: '#2F70DA'},
];

type Props = {
  /** Whose points count beside the platform's. */
  vendor: Pick<PointsOrderData, 'supplyMembersId' | 'supplyMembersRoleId'>;
  total: number;
  chosen?: PointsKind;
  onChoose: (kind: PointsKind) => void;
};

/** The points that the member can pay with, and how many he has of each kind. */
export function PointsKinds({vendor, total, chosen, onChoose}: Props) {
  const styles = useStyles(createStyles);
  const {supplyMembersId: memberId, supplyMembersRoleId: roleId} = vendor;
  const {data: scores} = useLoaded(
    () =>
      memberId && roleId
        ? PublicApi.getMemberMobileLrcRightPointGet({memberId: String(memberId), roleId: String(roleId)})
        : undefined,
    [memberId, roleId],
  );
  return (
    <SectionCard title={formatMessage({id: 'shop.pay.way'})} bodyStyle={styles.body}>
      <View accessibilityRole="radiogroup">
        {KINDS.map(({kind, title, icon, color}) => {
          const score = scores && (Number(scores[kind]) || 0);
          const isChosen = kind === chosen;
          return (
            <Tappable
              key={kind}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => onChoose(kind)}
              style={styles.kind}
            >
              <View style={[styles.icon, {backgroundColor: color}]}>
                <Icons name={icon} size={14} color="#FFFFFF" />
              </View>
              <View style={styles.texts}>
                <Text style={styles.title}>{formatMessage({id: title})}</Text>
                <Text style={styles.score}>
                  {joinTexts(
                    formatMessage({id: 'shop.integral.now_have'}),
                    // Not known yet is not none.
                    `(${score === undefined ? '-' : numFormat(score)})`,
                  )}
                </Text>
              </View>
              {score !== undefined && score < total ? (
                <Text style={styles.tooFew}>{formatMessage({id: 'shop.integral.insufficient'})}</Text>
              ) : (
                <View style={[styles.mark, isChosen && styles.chosen]}>
                  {isChosen && <Icons name="check" size={12} color={science.colors.background} />}
                </View>
              )}
            </Tappable>
          );
        })}
      </View>
    </SectionCard>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    body: {paddingVertical: 0},
    kind: {minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: margins['margin-s']},
    icon: {width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12},
    texts: {flex: 1, gap: 2},
    title: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    score: {fontSize: 12, lineHeight: 16, color: fonts.black3},
    tooFew: {
      paddingHorizontal: paddings['padding-xs'],
      borderRadius: 4,
      overflow: 'hidden',
      fontSize: 12,
      lineHeight: 24,
      color: fonts.black3,
      backgroundColor: colors.border,
    },
    mark: {
      width: 18,
      height: 18,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: fonts.black4,
      borderRadius: 9,
    },
    chosen: {borderColor: colors.primary, backgroundColor: colors.primary},
  });
