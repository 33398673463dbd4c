import { createContext, use, type ReactNode } from 'react';

import { ItalicText } from '@/design-system/italic-text';
import { Link } from '@/design-system/link';
import { Text, type TextProps } from '@/design-system/text';
import type { FontFamily } from '@/design-system/tokens';

type Typeface = {
  fontFamily?: FontFamily;
  isItalic?: boolean;
  size?: { fontSize: number; lineHeight: number };
};

// Our texts each set their own type, so without this an italic word in a heading would shrink to body size.
const TypefaceContext = createContext<Typeface>({});

/** Sets the type of all prose inside it. */
export function WithTypeface({ children, ...typeface }: Typeface & { children: ReactNode }) {
  const inherited = use(TypefaceContext);
  return <TypefaceContext value={{ ...inherited, ...typeface }}>{children}</TypefaceContext>;
}

export function Prose({ style, ...props }: TextProps) {
  const { fontFamily, isItalic, size } = use(TypefaceContext);
  const Run = isItalic ? ItalicText : Text;
  return <Run {...props} fontFamily={fontFamily} style={[size, style]} />;
}

export function ProseLink({ href, children }: { href: string; children: ReactNode }) {
  const { fontFamily, size } = use(TypefaceContext);
  return (
    <Link underline href={href} fontFamily={fontFamily} style={size}>
      {children}
    </Link>
  );
}
