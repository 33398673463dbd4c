import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';

import { BackButton } from '@/design-system/header';
import { FocusAwareStatusBar } from '@/design-system/screen';
import { space } from '@/design-system/tokens';
import { PageCounter, ZoomPager } from '@/design-system/zoom-pager';
import type { SCREEN, ScreenProps } from '@/navigation';

import { useViewerExit } from './use-viewer-exit';

const IMAGE_VIEWER_TEST_ID = 'image-viewer-close-button';
const IMAGE_ZOOM_TEST_ID = 'image-zoom';
const MAX_SCALE = 5;

export function ImageViewerScreen({ route }: ScreenProps<typeof SCREEN.IMAGE_VIEWER>) {
  const { uris, index = 0, testID, onClose } = route.params;
  const [page, setPage] = useState(Math.max(0, Math.min(index, uris.length - 1)));
  const insets = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const close = useViewerExit(page, onClose);

  return (
    <View testID={testID} style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" navigationBarStyle="light-content" />
      <ZoomPager
        uris={uris}
        index={page}
        onIndexChange={setPage}
        maxScale={MAX_SCALE}
        isActive={isFocused}
        getImageTestID={() => IMAGE_ZOOM_TEST_ID}
      />
      {uris.length > 0 && <PageCounter label={`${page + 1}/${uris.length}`} top={insets.top + space.S300} />}
      <View style={[styles.close, { top: insets.top + space.S100, right: insets.right + space.S200 }]}>
        <BackButton
          testID={IMAGE_VIEWER_TEST_ID}
          icon="close"
          color="Contrast"
          accessibilityLabel="Close"
          onPress={close}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  screen: { flex: 1, backgroundColor: 'black' },
  // A zoomed picture may be white beneath the button.
  close: { position: 'absolute', borderRadius: theme.radii.pill, backgroundColor: '#00000080' },
}));
