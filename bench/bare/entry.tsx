import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {registerRootComponent} from 'expo';
import {Text, View} from 'react-native';

const Stack = createNativeStackNavigator();

/** The least that the app's framework can draw: a page stack with one empty page. */
const BarePage = () => (
  <View>
    <Text>Bare page</Text>
  </View>
);

registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{headerShown: false}}>
      <Stack.Screen name="BarePage" component={BarePage} />
    </Stack.Navigator>
  </NavigationContainer>
));
