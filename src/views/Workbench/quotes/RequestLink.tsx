import {StyleSheet, Text} from 'react-native';
import type {QuotationRecord} from '@/api/types/inquiry';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';

type Props = {
  quotation: QuotationRecord;
  /** Opens the request of that id. */
  open: (navigation: ReturnType<typeof usePageNavigation>, id: number) => void;
};

/** The number of the request that a quotation answers; a tap shows that request. */
export function RequestLink({quotation: {inquiryListId, inquiryListNo}, open}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  return (
    <Tappable
      accessibilityRole="link"
      hitSlop={12}
      onPress={() => open(navigation, inquiryListId)}
      style={styles.link}
    >
      <Text style={styles.number}>{inquiryListNo}</Text>
      <Icons name="right" size={14} color={science.fonts.black4} />
    </Tappable>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    link: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs']},
    number: {fontSize: 14, color: fonts.black2},
  });
