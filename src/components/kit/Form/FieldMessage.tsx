import {Platform, StyleSheet} from 'react-native';
import {Text} from '../Text';
import {theme} from '../theme';
import {View} from '../View';

/** What is wrong with an entry, under its field. It is spoken as soon as it shows. */
export const FieldMessage = ({children}: {children?: string}) => (
  // Android speaks what changes within a live region, so the region stands there before its message does.
  <View collapsable={false} accessibilityLiveRegion={Platform.OS === 'android' ? 'assertive' : undefined}>
    {children ? (
      <Text role="alert" style={styles.message}>
        {children}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  message: {
    flex: 1,
    fontSize: theme.size.h6,
    color: theme.brand_error,
    paddingBottom: theme.size.paddingSmall,
  },
});
