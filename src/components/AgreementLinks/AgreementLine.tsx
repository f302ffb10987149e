/*
 * Draws one row of a checkbox and a sentence whose agreement titles are links. The owner holds
 * `isAgreed` and hears of changes through `onChange`; the notices behind the links are loaded
 * here.
 */
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {Checkbox} from '@/components/Checkbox';
import {type Theme, useStyles} from '@/components/theme';
import {useLoaded} from '@/services/useLoaded';
import {AgreementLinks} from '.';

type Props = {
  /** Stands before the titles of the agreements. */
  text: string;
  isAgreed: boolean;
  onChange: (isAgreed: boolean) => void;
};

/** The platform's agreements, with a mark for whoever has read them. */
export function AgreementLine({text, isAgreed, onChange}: Props) {
  const styles = useStyles(createStyles);
  // Until there is data, `notices` is undefined and the row shows its text and checkbox without
  // links.
  const {data: notices} = useLoaded(
    () => PublicApi.getManageContentNoticeFindAllByColumnType({columnType: '2'}),
    [],
  );
  return (
    <View style={styles.line}>
      <Checkbox accessibilityLabel={text} checked={isAgreed} onChange={onChange} />
      <Text style={styles.text}>
        {text}
        <AgreementLinks notices={notices ?? []} />
      </Text>
    </View>
  );
}

/**
 * `flex: 1` lets long titles wrap beside the checkbox, which `flex-start` keeps at the first line.
 */
const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    line: {flexDirection: 'row', alignItems: 'flex-start', gap: margins['margin-xs']},
    text: {flex: 1, fontSize: 12, lineHeight: 20, color: fonts.black2},
  });
