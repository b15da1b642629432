/*
 * Stands in for the app's own stack of screens and adds the harness pages to it. The pages folder
 * is read when the bundle is built, each page becomes a screen named after its file, and Contents
 * links to them. The routes of the app follow in the same navigator, so both kinds can be opened
 * by name.
 */
import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { routeTable } from '@/navigation/routeTable';

declare const require: {
  context(
    folder: string,
    deep: boolean,
    files: RegExp,
  ): { (file: string): { default: ComponentType }; keys(): string[] };
};

/**
 * Metro resolves this call while bundling, so its arguments have to be literals.
 */
const files = require.context('./pages', false, /\.tsx$/);
/**
 * Cuts the leading ./ and the ending .tsx: ./accountForm.tsx becomes accountForm. Each page needs
 * a default export.
 */
const pages = Object.fromEntries(files.keys().map(file => [file.slice(2, -4), files(file).default]));
const Stack = createNativeStackNavigator();

function Contents() {
  const navigation = useNavigation<{ navigate(name: string): void }>();
  return (
    <ScrollView contentContainerStyle={styles.contents}>
      {Object.keys(pages).map(name => (
        <Press key={name} accessibilityRole="link" onPress={() => navigation.navigate(name)}>
          <Text style={styles.entry}>{name}</Text>
        </Press>
      ))}
    </ScrollView>
  );
}

/**
 * Contents comes first and is therefore the screen the stack starts with.
 */
export function HomeStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
      <Stack.Screen name="Contents" component={Contents} />
      {Object.entries(pages).map(([name, page]) => (
        <Stack.Screen key={name} name={name} component={page} />
      ))}
      {Object.entries(routeTable).map(([name, screen]) => (
        <Stack.Screen key={name} name={name} {...screen} />
      ))}
    </Stack.Navigator>
  );
}

const styles = StyleSheet.create({
  contents: { padding: 24, gap: 16, backgroundColor: colors.white, flexGrow: 1 },
  entry: { fontSize: 17, color: '#BB0724' },
});
