import {StyleSheet, Text, TextInput, View} from 'react-native';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage, joinTexts} from '@/services/text';

type Props = {
  value: string;
  onChange: (text: string) => void;
  /** Number and bank of the account that got the money, if they could be had. */
  account: [number: string, bank: string] | undefined;
};

/** Asks how much has arrived, and says how long that can take. */
export function RemittedAmount({value, onChange, account}: Props) {
  const styles = useStyles(createStyles);
  const failed = formatMessage({id: 'electronicSignature.get.fail'});
  const [number, bank] = account ?? [failed, failed];
  const question = formatMessage({id: 'electronicSignature.Account.ple_verify'});
  return (
    <>
      <View style={styles.card}>
        <Text style={styles.question}>{question}</Text>
        <TextInput
          accessibilityLabel={question}
          inputMode="decimal"
          placeholder={formatMessage({id: 'electronicSignature.input.click'})}
          placeholderTextColor={science.fonts.black4}
          value={value}
          onChangeText={onChange}
          style={styles.field}
        />
        <Text style={styles.caption}>{formatMessage({id: 'electronicSignature.Account.Public'})}</Text>
        <Text style={styles.number}>{number}</Text>
        <Text style={styles.caption}>{bank}</Text>
      </View>
      <Text style={styles.hint}>
        {joinTexts(
          formatMessage({id: 'electronicSignature.Received.5_72'}),
          formatMessage({id: 'electronicSignature.Application.wait'}),
        )}
      </Text>
      <Text style={styles.hint}>
        {`${formatMessage({id: 'electronicSignature.after.4'})} `}
        <Text style={{color: science.colors.primary}}>
          {formatMessage({id: 'electronicSignature.remit.again_Application'})}
        </Text>
      </Text>
    </>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      gap: margins['margin-xs'],
      marginBottom: margins['margin-s'],
      padding: paddings['padding-m'],
      borderWidth: 1,
      borderRadius: 8,
      borderColor: colors.line,
    },
    question: {fontSize: 14, lineHeight: 20, textAlign: 'center', color: fonts.black2},
    field: {
      alignSelf: 'stretch',
      minHeight: 56,
      fontSize: 24,
      fontWeight: '600',
      textAlign: 'center',
      color: fonts.black1,
    },
    caption: {fontSize: 12, lineHeight: 18, textAlign: 'center', color: fonts.black3},
    number: {fontSize: 15, lineHeight: 22, textAlign: 'center', color: fonts.black1},
    hint: {fontSize: 12, lineHeight: 18, color: fonts.black3},
  });
