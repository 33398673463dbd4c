import { Animated, View, type StyleProp, type ViewStyle } from 'react-native';

import { Button, type ButtonSize } from '@/design-system/button';
import { opacities, theme } from '@/design-system/tokens';

import { usePop } from './use-pop';

const SAVE_LISTING_BUTTON_TEST_ID = {
  button: 'toggle-saved-listing-icon-button',
  button_with_label: 'toggle-saved-listing-icon-button-with-label',
} as const;

const NOT_SAVED = {
  icon: 'save',
  label: 'Save',
  accessibilityLabel: 'save listing',
  accessibilityHint: 'adds listing to your saved listings',
} as const;

const SAVED = {
  icon: 'saved',
  label: 'Saved',
  accessibilityLabel: 'un-save listing',
  accessibilityHint: 'removes listing from your saved properties',
} as const;

/** Says that the press was taken, once no pop does. The icon itself changes with the answer. */
const TOGGLING = { opacity: opacities[500] };

export type SaveListingButtonProps = {
  listingId: string;
  isSaved: boolean;
  isToggling: boolean;
  toggleSavedListing: () => void;
  /** "Contrast" is for a heart that lies directly on a photo. */
  color?: 'Contrast' | 'Default';
  /** An outlined button with a label, in place of the lone heart. */
  withLabel?: boolean;
  size?: ButtonSize;
  style?: StyleProp<ViewStyle>;
  /** The lone heart's own button, which bounces inside `style`. */
  buttonStyle?: StyleProp<ViewStyle>;
  /** Replaces the test id. */
  id?: string;
};

export function SaveListingButton({
  listingId,
  isSaved,
  isToggling,
  toggleSavedListing,
  color = 'Contrast',
  withLabel = false,
  size,
  style,
  buttonStyle,
  id,
}: SaveListingButtonProps) {
  const pop = usePop(listingId);
  const { icon, label, ...spoken } = isSaved ? SAVED : NOT_SAVED;
  const testID = id ?? `${SAVE_LISTING_BUTTON_TEST_ID[withLabel ? 'button_with_label' : 'button']}-${icon}`;

  if (withLabel) {
    return (
      <Button
        {...spoken}
        testID={testID}
        variant="outlined"
        startIcon={icon}
        onPress={toggleSavedListing}
        style={[style, isToggling && TOGGLING]}
      >
        {label}
      </Button>
    );
  }

  const press = () => {
    if (isSaved) pop.stop();
    else pop.start();
    toggleSavedListing();
  };

  const heart = (
    <Animated.View style={[pop.style, isToggling && !pop.isPopping && TOGGLING]}>
      <Button
        {...spoken}
        testID={testID}
        variant="unfilled"
        icon={icon}
        iconColor={color === 'Contrast' ? theme.colors.graphicIconsContrast : undefined}
        size={size}
        onPress={press}
        style={buttonStyle}
      />
    </Animated.View>
  );

  return style ? <View style={style}>{heart}</View> : heart;
}
