/*
 * Holds the frame and divider styles shared by the notification cards and their skeleton, so a
 * placeholder has the same border and padding as the card it precedes.
 */
import { StyleSheet } from 'react-native-unistyles';

export const cardStyles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  frame: {
    padding: space.S400,
    borderRadius: radii[500],
    borderWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
    backgroundColor: colors.graphicBackgroundDefault,
  },
  divider: {
    height: borderWidths[100],
    marginVertical: space.S400,
    backgroundColor: colors.graphicDividerSubtle,
  },
}));
