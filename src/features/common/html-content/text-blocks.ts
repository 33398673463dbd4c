import { canOpenExternally } from '@/platform/system/external-link';
import { readHtml } from '@/platform/ui/html-reader';

type Look = { isBold?: boolean; isItalic?: boolean; isUnderlined?: boolean; href?: string };

export type TextRun = Look & { text: string };

export type TextBlock = {
  runs: TextRun[];
  isHeading: boolean;
  /** How many lists it stands in. */
  depth: number;
  /** The bullet or number, on the first block of a list item. */
  marker?: string;
  endsDivision?: boolean;
};

/** What an element hands down to everything in it. */
type Scope = {
  look: Look;
  depth: number;
  isHeading: boolean;
  isHidden: boolean;
  numbering?: { last: number };
};

const HIDDEN =
  /^(script|style|title|template|iframe|noscript|noembed|noframes|object|svg|math|audio|video|canvas|form|button|select|textarea)$/;
const BLOCK =
  /^(p|div|h[1-6]|[uod]l|li|d[td]|blockquote|pre|hr|table|tr|section|article|aside|header|footer|address|figure|center)$/;

const ROOT: Scope = { look: {}, depth: 0, isHeading: false, isHidden: false };

function enter(outer: Scope, tag: string, href = ''): Scope {
  const withLook = (look: Look) => ({ ...outer, look: { ...outer.look, ...look } });

  if (HIDDEN.test(tag)) return { ...outer, isHidden: true };
  if (/^h[1-6]$/.test(tag)) return { ...withLook({ isBold: true }), isHeading: true };
  switch (tag) {
    case 'b':
    case 'strong':
    case 'th':
      return withLook({ isBold: true });
    case 'i':
    case 'em':
      return withLook({ isItalic: true });
    case 'u':
      return withLook({ isUnderlined: true });
    case 'a':
      // A link that would be refused is not offered: its words stay as plain text.
      return canOpenExternally(href) ? withLook({ href }) : outer;
    case 'ul':
    case 'ol':
      return { ...outer, depth: outer.depth + 1, numbering: tag === 'ol' ? { last: 0 } : undefined };
    case 'li':
      return { ...outer, depth: Math.max(outer.depth, 1) };
    default:
      return outer;
  }
}

/** Counts the item if its list is numbered, and gives its marker. */
function startItem({ numbering }: Scope): string {
  if (!numbering) return '•';
  numbering.last += 1;
  return `${numbering.last}.`;
}

function trimEnd(runs: TextRun[]): void {
  for (let last = runs.at(-1); last; last = runs.at(-1)) {
    last.text = last.text.trimEnd();
    if (last.text) return;
    runs.pop();
  }
}

/** Flattens any HTML, however broken or deep, into blocks of styled text. Unknown tags give just their words. */
export function toTextBlocks(html: string): TextBlock[] {
  const blocks: TextBlock[] = [];
  const outerScopes: Scope[] = [];
  let scope = ROOT;
  let runs: TextRun[] = [];
  let lastLook: Look | undefined;
  let marker: string | undefined;

  function write(text: string) {
    const last = runs.at(-1);
    if (last && lastLook === scope.look) last.text += text;
    else runs.push({ ...scope.look, text });
    lastLook = scope.look;
  }

  function writeWords(text: string) {
    const words = text.replace(/[ \t\r\n\f]+/g, ' ');
    const isAfterSpace = /^[ \n]$/.test(runs.at(-1)?.text.at(-1) ?? ' ');
    const rest = isAfterSpace ? words.replace(/^ /, '') : words;
    if (rest) write(rest);
  }

  function breakLine() {
    // Agents space their texts with rows of breaks; one empty line is enough.
    const last = runs.at(-1);
    if (last && !last.text.endsWith('\n\n')) write('\n');
  }

  function endBlock() {
    trimEnd(runs);
    if (runs.length === 0) return;
    blocks.push({ runs, isHeading: scope.isHeading, depth: scope.depth, marker });
    runs = [];
    marker = undefined;
  }

  readHtml(html, {
    onOpen(tag, href) {
      if (!scope.isHidden) {
        if (BLOCK.test(tag)) endBlock();
        if (tag === 'li') marker = startItem(scope);
        if (tag === 'br') breakLine();
        if (tag === 'td' || tag === 'th') writeWords(' ');
      }
      outerScopes.push(scope);
      scope = enter(scope, tag, href);
    },
    onClose(tag) {
      if (!scope.isHidden && BLOCK.test(tag)) {
        endBlock();
        const last = blocks.at(-1);
        if (tag === 'div' && last) last.endsDivision = true;
        if (tag === 'li') marker = undefined;
      }
      scope = outerScopes.pop() ?? ROOT;
    },
    onText(text) {
      if (!scope.isHidden) writeWords(text);
    },
  });
  endBlock();

  return blocks;
}
