import {Text, View} from 'react-native';

/** Where developers try out what the pages share. */
export default function Test() {
  return (
    <View>
      <Text>Test</Text>
    </View>
  );
}
