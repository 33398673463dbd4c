export const space = {
  S100: 4,
  S200: 8,
  S300: 12,
  S400: 16,
  S500: 24,
  S060: 2,
  M100: 32,
  M200: 40,
  M300: 48,
  M400: 56,
  L100: 64,
  L200: 72,
  L300: 96,
  L400: 120,

  gapS100: 16,
  gapL100: 24,
  gapTextUnderlineOffsetLink: '.64ex',
  gapTextUnderlineOffsetTertiaryButton: '.64ex',

  paddingButtonDefault: 16,
  paddingButtonSmall: 12,
  paddingButtonButtonIconDefault: 12,
  paddingButtonButtonIconSmall: 8,

  pageMarginS100: 16,
  pageMarginL100: 24,

  viewportS100Gap: 16,
  viewportS100PageMargin: 16,
  viewportM100Gap: 24,
  viewportM100PageMargin: 24,
  viewportL100Gap: 24,
  viewportL100PageMargin: 24,
} as const;

export const sizes = {
  XS100: 1,
  XS200: 2,
  XS300: 4,
  XS400: 8,

  S100: 10,
  S200: 12,
  S300: 14,
  S400: 16,
  S500: 18,

  M100: 22,
  M200: 24,
  M300: 28,
  M400: 32,

  L100: 40,
  L200: 48,
  L300: 56,
  L400: 64,
  L500: 72,
  L600: 80,
  L700: 88,
  L800: 96,
  L900: 104,

  XL100: 208,
  XL200: 248,
  XL300: 288,
  XL400: 328,
  XL500: 368,
  XL600: 408,
  XL700: 448,
  XL800: 488,
  XL900: 528,

  XXL100: 600,
  XXL200: 640,
  XXL300: 680,
  XXL400: 720,
  XXL500: 760,
  XXL600: 800,
  XXL700: 840,
  XXL800: 880,
  XXL900: 920,

  buttonMinWidth: 160,
  buttonHeightDefault: 48,
  buttonHeightSmall: 32,

  heroMinHeight: 488,
  heroHeroCardMaxWidth: 384,

  iconSizeSmall: 16,
  iconSizeMedium: 24,
  iconSizeLarge: 32,
  iconSizeXLarge: 48,

  inputMaxWidth: 472,
  inputSmall: 104,
  inputMedium: 288,
  inputLarge: 528,
  inputXLarge: 720,
  selectMaxHeight: 328,

  readabilityMaxWidth: 720,
  tagMaxWidth: 528,
  viewportL100Adverts: 300,
  viewportMaxWidth: 1224,

  queryS100: 320,
  queryS200: 360,
  queryS600: 550,
  queryM100: 768,
  queryM600: 960,
  queryL100: 1024,
  queryL120: 1080,
  queryL180: 1140,
  queryL200: 1272,
  queryL300: 1440,
} as const;

export const radii = {
  100: 0,
  200: 2,
  300: 4,
  400: 8,
  500: 16,
  600: 24,
  pill: 999,
  circle: '100%',
  badge: 999,
  button: 4,
  input: 4,
  tag: 4,
} as const;

export const opacities = {
  100: 0.04,
  200: 0.08,
  300: 0.16,
  400: 0.24,
  500: 0.32,
  600: 0.8,
  opaque: 1,
  transparent: 0,
} as const;

export const borderWidths = { 100: 1, 200: 2, 400: 4, buttonSecondary: 2 } as const;

export const timing = { quick: 300 } as const;

/** The names of the spacings that are lengths; the two underline offsets are not. */
export type SpaceToken = Exclude<keyof typeof space, `gapTextUnderline${string}`>;
