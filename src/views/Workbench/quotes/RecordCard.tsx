import {StyleSheet, Text, View} from 'react-native';
import type {InquiryRow} from '@/api/types/inquiry';
import {AppButton} from '@/components/AppButton';
import {Badge, type BadgeColor} from '@/components/Badge';
import {Icons} from '@/components/kit';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {TimeLeft} from './TimeLeft';

type Props = {
  row: InquiryRow;
  /** Where the record stands, at the left and at the right of the card's head. */
  state: {color: BadgeColor; text: string};
  otherState: string;
  /** A quotation stands above the request that it answers. */
  isQuotation?: boolean;
  /** Hours have their short word. */
  hasShortHours?: boolean;
  onPress: () => void;
  action?: {label: string; onPress: () => void};
};

/** A request for quotation, or a quotation, among the records. */
export function RecordCard({row, state, otherState, isQuotation, hasShortHours, onPress, action}: Props) {
  const styles = useStyles(createStyles);
  const {details, quotationAsTime, memberName, imgUrl} = row;
  return (
    <View style={styles.card}>
      <Tappable accessibilityRole="link" fade={0.9} onPress={onPress} style={styles.content}>
        <View style={styles.head}>
          <View style={styles.badge}>
            <Badge {...state} />
          </View>
          <Text style={styles.otherState}>{otherState}</Text>
        </View>
        <View style={styles.record}>
          {isQuotation && (
            <View style={styles.marks}>
              <Mark of="quotation" />
              <Mark of="request" />
            </View>
          )}
          <View style={styles.about}>
            <Text numberOfLines={1} style={styles.details}>
              {details}
            </Text>
            <View style={styles.body}>
              <View style={styles.facts}>
                {Boolean(quotationAsTime) && (
                  <View style={styles.fact}>
                    <Icons name="clockcircleo" size={14} color={science.fonts.black3} />
                    <TimeLeft until={quotationAsTime} isShort={hasShortHours} />
                  </View>
                )}
                <View style={styles.fact}>
                  <Icons name="user" size={14} color={science.fonts.black3} />
                  <Text numberOfLines={1} style={styles.member}>
                    {memberName}
                  </Text>
                </View>
              </View>
              <PreviewImage source={imgUrl} width={56} height={56} />
            </View>
            {isQuotation && (
              <Text numberOfLines={1} style={styles.request}>
                {details}
              </Text>
            )}
          </View>
        </View>
      </Tappable>
      {action && (
        <View style={styles.foot}>
          <AppButton round plain size="small" type="primary" onPress={action.onPress}>
            {action.label}
          </AppButton>
        </View>
      )}
    </View>
  );
}

function Mark({of}: {of: 'quotation' | 'request'}) {
  const styles = useStyles(createStyles);
  const isQuotation = of === 'quotation';
  return (
    <Text aria-hidden style={[styles.mark, isQuotation ? styles.quotationMark : styles.requestMark]}>
      {formatMessage({id: isQuotation ? 'workbench.bao' : 'workbench.xun'})}
    </Text>
  );
}

const MARK = 20;

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, paddingHorizontal: paddings['padding-s']},
    content: {gap: margins['margin-s'], paddingVertical: paddings['padding-s']},
    head: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-s']},
    badge: {flexGrow: 1, flexShrink: 1, alignItems: 'flex-start'},
    otherState: {flexShrink: 1, fontSize: 12, textAlign: 'right', color: fonts.black3},
    record: {flexDirection: 'row', gap: margins['margin-xs']},
    marks: {justifyContent: 'space-between'},
    about: {flex: 1, gap: margins['margin-s']},
    details: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: fonts.black1},
    request: {fontSize: 12, lineHeight: 20, color: fonts.black3},
    body: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-s']},
    facts: {flex: 1, gap: margins['margin-xs']},
    fact: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    member: {flex: 1, fontSize: 12, lineHeight: 18, color: fonts.black3},
    mark: {
      flexShrink: 0,
      minWidth: MARK,
      paddingHorizontal: 4,
      borderRadius: MARK / 2,
      overflow: 'hidden',
      fontSize: 11,
      lineHeight: MARK,
      textAlign: 'center',
    },
    quotationMark: {color: '#037CFC', backgroundColor: '#E9F3FF'},
    requestMark: {color: colors.primary, backgroundColor: colors.primary_d},
    foot: {
      alignItems: 'flex-end',
      paddingVertical: paddings['padding-xs'],
      borderTopWidth: 1,
      borderTopColor: colors.border,
    },
  });
