import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export default (theme: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: theme.colors.background},
    picture: {flex: 1},
    badge: {
      position: 'absolute',
      right: theme.margins['margin-m'],
      bottom: theme.margins['margin-m'],
      backgroundColor: 'rgba(0, 0, 0, 0.55)',
    },
    brand: {
      height: 145,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme.colors.background,
    },
    logo: {width: 40, height: 40, borderRadius: 8, marginRight: theme.margins['margin-s']},
    name: {fontSize: 20, fontWeight: 'bold', color: theme.fonts.black1},
  });
