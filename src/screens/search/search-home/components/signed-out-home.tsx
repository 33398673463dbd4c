import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Grip, surfaceStyles } from '@/design-system/drawer-surface';
import { FocusAwareStatusBar } from '@/design-system/screen';

import { SHEET_PERCENT } from '../sheet-percent';
import { HeroBackdrop } from './hero-backdrop';
import { HeroHeader } from './hero-header';
import { LoggedOutFallback } from './logged-out-fallback';

/** This sheet has one position, so it is plain layout: there in the first frame, with nothing to measure. */
export function SignedOutHome({ onPressSearch }: { onPressSearch: () => void }) {
  return (
    <>
      <FocusAwareStatusBar barStyle="light-content" />
      <HeroBackdrop exposedHeightPercent={100 - SHEET_PERCENT.signedOut} />
      <HeroHeader exposedHeightPercent={100 - SHEET_PERCENT.signedOut} onPressSearch={onPressSearch} />
      <View style={[surfaceStyles.surface, styles.sheet]}>
        <Grip />
        <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={styles.content}>
          <LoggedOutFallback />
        </ScrollView>
      </View>
    </>
  );
}

const styles = StyleSheet.create((theme) => ({
  sheet: { flex: 1, borderTopLeftRadius: theme.radii[600], borderTopRightRadius: theme.radii[600] },
  content: { paddingBottom: theme.space.S400 },
}));
