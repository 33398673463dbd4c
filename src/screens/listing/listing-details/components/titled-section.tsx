/*
 * Puts a title above any content, with the same spacing for each section that uses it. The title
 * has the heading role, so screen readers can move to it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';

type Props = { title: string; children: ReactNode; testID?: string };

export function TitledSection({ title, children, testID }: Props) {
  return (
    <View testID={testID} style={styles.section}>
      <Text role="heading" fontGroup="mug" fontFamily="bodySemiBold" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  section: { paddingTop: space.S500, paddingBottom: space.S200 },
  title: { marginBottom: space.S300 },
}));
