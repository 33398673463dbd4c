import { Figtree_400Regular_Italic } from '@expo-google-fonts/figtree/400Regular_Italic';
import { Figtree_600SemiBold_Italic } from '@expo-google-fonts/figtree/600SemiBold_Italic';
import { useFonts } from 'expo-font';

import { Text, type TextProps } from '@/design-system/text';
import { italicFonts } from '@/design-system/tokens';
import { withSystemFallback } from '@/platform/ui/font-family';

const FONT_FILES = {
  [italicFonts.body]: Figtree_400Regular_Italic,
  [italicFonts.bodySemiBold]: Figtree_600SemiBold_Italic,
};

/**
 * Italics are families of their own, because Android answers a slanted style with the system font. They are rare, so
 * start-up does not wait for them: the text stands upright until they have loaded. They live apart from `Text`, as the
 * browser's bundler runs whatever imports `expo-font` at once.
 */
export function ItalicText({ style, ...props }: TextProps) {
  const [isLoaded] = useFonts(FONT_FILES);
  const family = props.fontFamily === 'bodySemiBold' ? italicFonts.bodySemiBold : italicFonts.body;
  return <Text {...props} style={[style, isLoaded && { fontFamily: withSystemFallback(family) }]} />;
}
