import { StyleSheet } from 'react-native-unistyles';

import { Pill } from '@/design-system/pill';

/** Stands beside the caption of a filter that was added lately. */
export function NewPill() {
  return <Pill label="New" variant="new" style={styles.pill} />;
}

const styles = StyleSheet.create({
  pill: { alignSelf: 'center' },
});
