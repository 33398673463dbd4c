function luminance(color: string) {
  const digits = color.replace('#', '');
  const pairs = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;

  const channel = (start: number) => {
    const value = parseInt(pairs.slice(start, start + 2), 16) / 255;
    return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
  };
  return 0.2126 * channel(0) + 0.7152 * channel(2) + 0.0722 * channel(4);
}

/** The WCAG 2 contrast of two "#" colours, from 1 to 21. A colour with an alpha part counts as opaque. */
export function contrastRatio(first: string, second: string) {
  const luminances = [luminance(first), luminance(second)];
  return (Math.max(...luminances) + 0.05) / (Math.min(...luminances) + 0.05);
}
