import { StyleSheet } from 'react-native-unistyles';

export const styles = StyleSheet.create((theme) => ({
  screen: { backgroundColor: theme.colors.brandPrimaryT4 },
  scrollContent: { flexGrow: 1, justifyContent: 'center' },
  content: { padding: theme.space.S400 },
  illustration: { alignItems: 'center', marginBottom: theme.space.M100 },
  subtitle: { color: theme.colors.textBody2, marginTop: theme.space.S200, marginBottom: theme.space.M100 },
  successText: { marginVertical: theme.space.S400 },
  link: { alignSelf: 'center', marginTop: theme.space.S400 },
}));
