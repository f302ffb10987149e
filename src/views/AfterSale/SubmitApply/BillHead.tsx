import {StyleSheet, Text, View} from 'react-native';
import {DocumentStates} from '@/components/DocumentStates';
import {type Theme, useStyles} from '@/components/theme';
import {AFTER_SALE_KINDS, type AfterSaleKind, type Applications} from '@/services/afterSale';

/** Of a state that the app doesn't know. */
const UNKNOWN: [string, string] = ['#D32F2F', '#FFF2F0'];

type Props = {kind: AfterSaleKind; application?: Applications[AfterSaleKind]};

/** What an application is about, and how it stands: between buyer and vendor, and with the buyer himself. */
export function BillHead({kind, application}: Props) {
  const styles = useStyles(createStyles);
  const {innerChips, outerChips} = AFTER_SALE_KINDS[kind];
  const look = (name?: string, [color, ground]: [string?, string?] = UNKNOWN) => ({name, color, ground});
  return (
    <View style={styles.head}>
      <Text numberOfLines={1} accessibilityRole="header" style={styles.title}>
        {application?.applyAbstract ?? ''}
      </Text>
      <DocumentStates
        outer={look(application?.outerStatusName, outerChips[application?.outerStatus ?? 0])}
        inner={look(application?.innerStatusName, innerChips[application?.innerStatus ?? 0])}
      />
    </View>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    head: {
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
      backgroundColor: colors.card,
    },
    title: {minHeight: 20, fontSize: 14, lineHeight: 20, fontWeight: '600', color: colors.text},
  });
