import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {EntryLine} from '@/components/EntryLine';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

/** Takes an invitation code. Nothing asks for one yet, so it goes nowhere. */
export default function InvitationCode() {
  const styles = useStyles(createStyles);
  const [code, setCode] = useState('');
  return (
    <View style={styles.page}>
      <Text accessibilityRole="header" style={styles.title}>
        {formatMessage({id: 'login.hint.sel_after'})}
      </Text>
      <EntryLine
        isSecret
        value={code}
        onChange={setCode}
        placeholder={formatMessage({id: 'login.password.ple'})}
        autoComplete="off"
      />
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      paddingTop: 200,
      paddingHorizontal: paddings['padding-l'],
      backgroundColor: colors.background,
    },
    title: {
      marginBottom: margins['margin-l'],
      fontSize: 24,
      lineHeight: 34,
      fontWeight: 'bold',
      color: fonts.black1,
    },
  });
