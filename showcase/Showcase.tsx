import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {Component, type ReactNode, Suspense, useState} from 'react';
import {ActivityIndicator, ScrollView, StyleSheet, Text} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Root} from '@/components/OverlayHost';
import {science, spacing} from '@/components/theme';
import {sections} from './sections';

const wanted = new URLSearchParams(window.location.search).get('section');

class Fence extends Component<{name: string; children: ReactNode}, {failure?: Error}> {
  state: {failure?: Error} = {};
  static getDerivedStateFromError = (failure: Error) => ({failure});

  render() {
    const {failure} = this.state;
    if (!failure) return this.props.children;
    return (
      <Text accessibilityRole="alert" style={styles.failure}>
        {this.props.name}: {failure.message}
      </Text>
    );
  }
}

function Sections() {
  const shown = sections.filter(({name}) => !wanted || name === wanted);
  return (
    <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
      {shown.map(({name, Section}) => (
        <Fence key={name} name={name}>
          <Suspense fallback={<ActivityIndicator style={styles.loading} />}>
            <Section />
          </Suspense>
        </Fence>
      ))}
      {shown.length === 0 && (
        <Text style={styles.failure}>
          No section is called {wanted}, only {sections.map(({name}) => name).join(', ')}.
        </Text>
      )}
    </ScrollView>
  );
}

const Stack = createNativeStackNavigator();

export function Showcase() {
  const [opened, setOpened] = useState('');
  return (
    <SafeAreaProvider>
      <Root>
        <NavigationContainer
          // No page of the app stands here: what a widget would open is named instead.
          onUnhandledAction={({type, payload}) => setOpened(`${type} ${JSON.stringify(payload)}`)}
        >
          <Stack.Navigator screenOptions={{headerShown: false}}>
            <Stack.Screen name="Showcase" component={Sections} />
          </Stack.Navigator>
        </NavigationContainer>
        {opened !== '' && (
          <Text testID="opened" style={styles.opened} onPress={() => setOpened('')}>
            {opened}
          </Text>
        )}
      </Root>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: science.colors.border},
  loading: {padding: spacing['padding-l']},
  failure: {color: 'red', padding: spacing['padding-m']},
  opened: {
    position: 'absolute',
    bottom: 0,
    padding: 8,
    fontSize: 12,
    color: '#FFF',
    backgroundColor: '#000A',
  },
});
