import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_600SemiBold } from '@expo-google-fonts/figtree/600SemiBold';
import { Fraunces_500Medium } from '@expo-google-fonts/fraunces/500Medium';
import { Fraunces_700Bold } from '@expo-google-fonts/fraunces/700Bold';
import { useFonts as useFontFiles } from 'expo-font';
import { useEffect } from 'react';

import { fonts } from '@/design-system/tokens';
import { logger } from '@/utils/logger';

const FONT_FILES = {
  [fonts.body]: Figtree_400Regular,
  [fonts.bodySemiBold]: Figtree_600SemiBold,
  [fonts.display]: Fraunces_500Medium,
  [fonts.displayBold]: Fraunces_700Bold,
};

/** True once text can be drawn: in our fonts or, when they fail to load, in the system's. */
export function useFonts() {
  const [isLoaded, error] = useFontFiles(FONT_FILES);

  useEffect(() => {
    if (error) logger.captureException(error);
  }, [error]);

  return isLoaded || error !== null;
}
