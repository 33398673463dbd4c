import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Banner } from '@/design-system/banner';

/** A banner between the count and the first home. */
export function Notice(props: ComponentProps<typeof Banner>) {
  return (
    <View style={styles.notice}>
      <Banner {...props} />
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  notice: { marginBottom: theme.space.S400, overflow: 'hidden', borderRadius: theme.radii[400] },
}));
