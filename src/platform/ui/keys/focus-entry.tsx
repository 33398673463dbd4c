import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isOpenedByKey } from '@/utils/second-tap';

/**
 * Brings a keyboard's focus into what has opened over the screen. On Android a view can ask for it only as it comes, and
 * not for a finger's sake, which would close the keyboard of a field.
 */
export function FocusEntry() {
  const [isNeeded] = useState(isOpenedByKey);
  return isNeeded && <View hasTVPreferredFocus importantForAccessibility="no" style={styles.entry} />;
}

// What has no size takes no focus.
const styles = StyleSheet.create({ entry: { position: 'absolute', width: 1, height: 1 } });
