import type { ReactNode, RefObject } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { ButtonVariant } from '@/design-system/button';
import type { IconName } from '@/design-system/icon';
import type { TextInputRef } from '@/design-system/text-input';

export type SearchBarAdornment = {
  icon: IconName;
  accessibilityLabel: string;
  accessibilityHint?: string;
  /** "unfilled" unless given. */
  variant?: ButtonVariant;
  testID?: string;
  /** Without it the icon is a decoration, and a press on it is a press on the bar. */
  onPress?: () => void;
  tone?: 'brand';
  style?: StyleProp<ViewStyle>;
};

type SearchBarVariant = 'default' | 'rounded';

type SharedProps = {
  placeholder?: string;
  testID?: string;
  variant?: SearchBarVariant;
  adornment?: { start?: SearchBarAdornment; end?: SearchBarAdornment };
  inputStyle?: StyleProp<TextStyle>;
};

export type EditableSearchBarProps = SharedProps & {
  value: string;
  /** Never given a text that begins with a blank. */
  onChangeText: (text: string) => void;
  onSubmitEditing?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Focuses the field each time its screen gains focus. */
  autoFocus?: boolean;
  /** Stands to the right of the field. */
  actionButton?: ReactNode;
  inputRef?: RefObject<TextInputRef | null>;
};

export type DisplaySearchBarProps = SharedProps & {
  /** Shown in place of the active search's label, also when it is empty. */
  value?: string;
  /** Shows the placeholder, whatever is being searched. */
  isValueHidden?: boolean;
  onPress: () => void;
};

export type SearchBarProps =
  ({ mode: 'editable' } & EditableSearchBarProps) | ({ mode?: 'display' } & DisplaySearchBarProps);
