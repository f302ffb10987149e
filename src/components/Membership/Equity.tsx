import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, Text, View} from 'react-native';
import type {MemberRight} from '@/api/types/member';
import {FrameText} from '@/components/FrameText';
import {Icons, Toast} from '@/components/kit';
import {SectionCard} from '@/components/SectionCard';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {RIGHT_KINDS} from './rights';

const GREY = ['#C9CDD4', '#9BA1AB'] as const;

type Props = {
  powerInfoEquity: MemberRight[];
  /** An empty text for none. */
  cardTitle?: string;
  /** Over the rights, inside the card; their pictures are grey then. */
  centerTitle?: string;
  /** Offers the record of the rights. */
  needIllustrate?: boolean;
  /** Three to a row, each explained by a tap; otherwise a list with descriptions. */
  isRow?: boolean;
  toEquityRecord?: () => void;
};

/** What a member may have at a shop or in a mall. */
export function Equity({
  powerInfoEquity,
  cardTitle = formatMessage({id: 'member.qy.now'}),
  centerTitle,
  needIllustrate = false,
  isRow = false,
  toEquityRecord,
}: Props) {
  const styles = useStyles(createStyles);
  const link = (
    <Tappable accessibilityRole="link" hitSlop={12} onPress={toEquityRecord} style={styles.link}>
      <Text style={styles.linkText}>{formatMessage({id: 'member.jl.qy'})}</Text>
      <Icons name="right" size={12} color={science.fonts.black3} />
    </Tappable>
  );
  return (
    <SectionCard title={cardTitle} extra={needIllustrate && link}>
      {Boolean(centerTitle) && (
        <Text accessibilityRole="header" style={styles.centerTitle}>
          {centerTitle}
        </Text>
      )}
      <View style={isRow && styles.grid}>
        {powerInfoEquity.map(right =>
          isRow ? (
            <GridRight key={right.rightTypeEnum} right={right} isGrey={Boolean(centerTitle)} />
          ) : (
            <ListRight key={right.rightTypeEnum} right={right} />
          ),
        )}
      </View>
    </SectionCard>
  );
}

/** The amount of a right with the word of its kind. */
function amountOf({rightTypeEnum, parameter}: MemberRight) {
  const kind = RIGHT_KINDS[rightTypeEnum];
  return `${parameter ?? ''}${kind ? formatMessage({id: kind.word}) : ''}`;
}

function GridRight({right, isGrey}: {right: MemberRight; isGrey: boolean}) {
  const styles = useStyles(createStyles);
  const kind = RIGHT_KINDS[right.rightTypeEnum];
  return (
    <Tappable
      disabled={!kind}
      onPress={() => kind && Toast.show(formatMessage({id: kind.explanation}))}
      style={styles.cell}
    >
      <RightIcon right={right} isGrey={isGrey} />
      <Text numberOfLines={2} style={styles.cellName}>
        {right.name}
      </Text>
      <FrameText numberOfLines={2} style={styles.plainTag}>
        {amountOf(right)}
      </FrameText>
    </Tappable>
  );
}

function ListRight({right}: {right: MemberRight}) {
  const styles = useStyles(createStyles);
  const tag = RIGHT_KINDS[right.rightTypeEnum]?.tag;
  return (
    <View style={styles.row}>
      <RightIcon right={right} />
      <View style={styles.texts}>
        <Text style={styles.name}>{right.name}</Text>
        {Boolean(right.remark) && <Text style={styles.remark}>{right.remark}</Text>}
      </View>
      <FrameText
        numberOfLines={1}
        style={[styles.tag, tag && {color: tag.text, backgroundColor: tag.ground}]}
      >
        {amountOf(right)}
      </FrameText>
    </View>
  );
}

function RightIcon({right, isGrey = false}: {right: MemberRight; isGrey?: boolean}) {
  const styles = useStyles(createStyles);
  const kind = RIGHT_KINDS[right.rightTypeEnum];
  return (
    <LinearGradient colors={isGrey || !kind ? GREY : kind.colors} style={styles.icon}>
      <Icons type="feather" name={kind?.icon ?? 'award'} size={20} color="#FFFFFF" />
    </LinearGradient>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    link: {flexDirection: 'row', alignItems: 'center', gap: 2},
    linkText: {fontSize: 12, color: fonts.black3},
    centerTitle: {
      marginBottom: margins['margin-m'],
      fontSize: 16,
      fontWeight: '600',
      textAlign: 'center',
      color: fonts.black1,
    },
    grid: {flexDirection: 'row', flexWrap: 'wrap'},
    cell: {
      width: `${100 / 3}%`,
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-xxs'],
      paddingVertical: paddings['padding-xs'],
    },
    cellName: {fontSize: 13, textAlign: 'center', color: fonts.black1},
    plainTag: {
      textAlign: 'center',
      paddingHorizontal: paddings['padding-xs'],
      borderRadius: 10,
      overflow: 'hidden',
      fontSize: 11,
      lineHeight: 20,
      color: fonts.black2,
      backgroundColor: colors.border,
    },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      paddingVertical: paddings['padding-xs'],
    },
    texts: {flex: 1, gap: 4},
    name: {fontSize: 15, fontWeight: '500', color: fonts.black1},
    remark: {fontSize: 12, lineHeight: 17, color: fonts.black3},
    tag: {
      paddingHorizontal: paddings['padding-xs'],
      borderRadius: 12,
      overflow: 'hidden',
      fontSize: 12,
      lineHeight: 24,
      color: fonts.black2,
      backgroundColor: colors.border,
    },
    icon: {width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center'},
  });
