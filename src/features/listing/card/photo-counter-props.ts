import { palette, space, theme } from '@/design-system/tokens';

/** The look of the counter on a listing's photos. It lies on a photo, so it is the same in both themes. */
export const PHOTO_COUNTER_PROPS = {
  iconColor: theme.colors.graphicIconsContrast,
  fontColor: theme.colors.textContrast,
  styles: { right: space.S300, bottom: space.S300, opacity: 1, backgroundColor: palette.blueDarkA0 },
};
