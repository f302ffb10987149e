import {StyleSheet, Text, View} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';
import {AFTER_SALE_KINDS, type AfterSaleKind, type Applications} from '@/services/afterSale';
import {formatMessage} from '@/services/text';

type Props = {kind: AfterSaleKind; application?: Applications[AfterSaleKind]};

/** What an application is about, and how it stands: between buyer and vendor, and with the buyer himself. */
export function BillHead({kind, application}: Props) {
  const styles = useStyles(createStyles);
  const {innerChips, outerChips} = AFTER_SALE_KINDS[kind];
  const state = (label: string, name?: string, [color, ground]: [string?, string?] = []) => (
    <View style={styles.state}>
      <Text style={styles.label}>{`${label}:`}</Text>
      {Boolean(name) && (
        <Text numberOfLines={2} style={[styles.chip, {color, backgroundColor: ground}]}>
          {name}
        </Text>
      )}
    </View>
  );
  return (
    <View style={styles.head}>
      <Text numberOfLines={1} accessibilityRole="header" style={styles.title}>
        {application?.applyAbstract ?? ''}
      </Text>
      <View style={styles.states}>
        {state(
          formatMessage({id: 'shop.siteStatus.out'}),
          application?.outerStatusName,
          outerChips[application?.outerStatus ?? 0],
        )}
        {state(
          formatMessage({id: 'shop.siteStatus.inner'}),
          application?.innerStatusName,
          innerChips[application?.innerStatus ?? 0],
        )}
      </View>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    head: {
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
      backgroundColor: colors.card,
    },
    title: {minHeight: 20, fontSize: 14, lineHeight: 20, fontWeight: '600', color: colors.text},
    states: {flexDirection: 'row', gap: margins['margin-xs']},
    state: {flex: 1, alignItems: 'flex-start', gap: margins['margin-xxs']},
    label: {fontSize: 12, lineHeight: 18, color: fonts.black3},
    chip: {
      paddingHorizontal: paddings['padding-xs'],
      paddingVertical: 4,
      borderRadius: 4,
      overflow: 'hidden',
      fontSize: 12,
      color: '#D32F2F',
      backgroundColor: '#FFF2F0',
    },
  });
