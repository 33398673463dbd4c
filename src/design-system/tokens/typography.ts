/** The family names under which the font files are registered. */
export const fonts = {
  body: 'QuarvoSans',
  bodySemiBold: 'QuarvoSans-Semibold',
  display: 'QuarvoDisplay-Regular',
  displayBold: 'QuarvoDisplay-Bold',
} as const;

export const italicFonts = { body: 'QuarvoSans-Italic', bodySemiBold: 'QuarvoSans-SemiboldItalic' } as const;

/** The type scale, largest first. */
export const fontGroups = {
  oven: { fontSize: 48, lineHeight: 56 },
  grill: { fontSize: 48, lineHeight: 56 },
  toaster: { fontSize: 40, lineHeight: 48 },
  teapot: { fontSize: 32, lineHeight: 44 },
  kettle: { fontSize: 28, lineHeight: 40 },
  plate: { fontSize: 24, lineHeight: 36 },
  mug: { fontSize: 22, lineHeight: 32 },
  whisk: { fontSize: 18, lineHeight: 28 },
  ladle: { fontSize: 16, lineHeight: 24 },
  fork: { fontSize: 14, lineHeight: 20 },
  knife: { fontSize: 12, lineHeight: 16 },
  spoon: { fontSize: 12, lineHeight: 16 },
  zester: { fontSize: 10, lineHeight: 14 },
} as const;

export const typography = { fonts, fontGroups };

export type FontFamily = keyof typeof fonts;
export type FontGroup = keyof typeof fontGroups;
