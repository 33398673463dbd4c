import { estimateTextWidth } from '@/design-system/line-chart';
import { getFontScale } from '@/design-system/text';

/** One size for all, at which the widest text stays on its line. `adjustsFontSizeToFit` skips nested text and browsers. */
export function fitFontSize(texts: readonly string[], fontSize: number, room: number): number {
  const widest = Math.max(...texts.map((text) => estimateTextWidth(text, fontSize * getFontScale())));
  return room > 0 && widest > room ? Math.floor((fontSize * room) / widest) : fontSize;
}
