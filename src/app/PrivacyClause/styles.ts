import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export default (theme: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: theme.colors.background},
    dialog: {padding: theme.paddings['padding-l'], borderRadius: 12, backgroundColor: theme.colors.card},
    title: {
      marginBottom: theme.margins['margin-s'],
      fontSize: 17,
      fontWeight: 'bold',
      textAlign: 'center',
      color: theme.fonts.black1,
    },
    text: {marginTop: theme.margins['margin-xs'], fontSize: 14, lineHeight: 22, color: theme.fonts.black2},
    buttons: {flexDirection: 'row', gap: theme.margins['margin-s'], marginTop: theme.margins['margin-l']},
    button: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: 40,
      paddingHorizontal: theme.paddings['padding-xxs'],
      borderRadius: 20,
    },
    refuse: {backgroundColor: theme.colors.border},
    refuseText: {fontSize: 15, color: theme.fonts.black2, textAlign: 'center'},
    agree: {backgroundColor: theme.colors.primary},
    agreeText: {fontSize: 15, fontWeight: 'bold', color: '#FFF', textAlign: 'center'},
  });
