import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Pressable, type PressableProps } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import type { TextInputRef } from '@/design-system/text-input';
import { SearchBar } from '@/features/search/bar';
import { GestureScrollView } from '@/platform/ui/gesture-root';

import { normalise } from '../selection';

export const DEFAULT_MAX_DROPDOWN_HEIGHT = 320;

const TEST_ID = {
  container: 'search-bar-with-suggestions',
  dropdown: 'search-bar-with-suggestions-dropdown',
  item: 'search-bar-with-suggestions-item',
  addItem: 'search-bar-with-suggestions-add-item',
  itemTick: 'ideal-feature-input-box-item-tick',
} as const;

type Props = {
  value: string;
  placeholder: string;
  onChangeText: (text: string) => void;
  /** Those that match the text. */
  items: readonly string[];
  /** Offers the text itself, unless it is suggested or selected already. */
  allowCustomOptions: boolean;
  selectedOptions: readonly string[];
  onChange: (labels: string[]) => void;
};

const isSame = (a: string, b: string) => normalise(a) === normalise(b);

export function SearchBarWithSuggestions({
  items,
  allowCustomOptions,
  selectedOptions,
  onChange,
  ...field
}: Props) {
  const input = useRef<TextInputRef>(null);
  const [hasFocus, focusHandlers] = useFocusWithin();

  const text = field.value.trim();
  const isSelected = (label: string) => selectedOptions.some((option) => isSame(option, label));
  const exactItem = items.find((item) => isSame(item, text));
  const canAdd = allowCustomOptions && text !== '' && !isSelected(text);
  const offersText = canAdd && exactItem === undefined;
  const isOpen = hasFocus && text !== '' && (items.length > 0 || offersText);

  function toggle(label: string) {
    const others = selectedOptions.filter((option) => !isSame(option, label));
    onChange(isSelected(label) ? others : [...others, label]);
    // The row goes away with the text, and the focus must not go with it.
    input.current?.focus();
  }

  function submit() {
    if (canAdd) onChange([...selectedOptions, exactItem ?? text]);
  }

  return (
    <View testID={TEST_ID.container} {...focusHandlers} style={styles.anchor}>
      <SearchBar mode="editable" inputRef={input} {...field} {...focusHandlers} onSubmitEditing={submit} />
      {isOpen && (
        <View testID={TEST_ID.dropdown} tabIndex={-1} style={styles.dropdown}>
          <GestureScrollView keyboardShouldPersistTaps="always" nestedScrollEnabled>
            {items.map((item, index) => (
              <Option
                key={item}
                testID={`${TEST_ID.item}-${index}`}
                label={item}
                aria-selected={isSelected(item)}
                onPress={() => toggle(item)}
              />
            ))}
            {offersText && (
              <Option
                testID={TEST_ID.addItem}
                label={`Add '${text}'`}
                aria-label={`Add ${text}`}
                onPress={() => toggle(text)}
              />
            )}
          </GestureScrollView>
        </View>
      )}
    </View>
  );
}

/** A click or the Tab key takes the focus from the field to a row, which must still be there to receive it. */
function useFocusWithin() {
  const [hasFocus, setHasFocus] = useState(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);

  function onFocus() {
    clearTimeout(leaving.current);
    setHasFocus(true);
  }

  function onBlur() {
    clearTimeout(leaving.current);
    leaving.current = setTimeout(() => setHasFocus(false), 0);
  }

  return [hasFocus, { onFocus, onBlur }] as const;
}

function Option({ label, ...pressable }: PressableProps & { label: string }) {
  return (
    <Pressable
      role="button"
      feedback="hover"
      focusRing="inside"
      {...pressable}
      style={({ pressed }) => [styles.option, pressed && styles.pressed]}
    >
      {pressable['aria-selected'] && <Icon name="tick" testID={TEST_ID.itemTick} />}
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, sizes, space }) => ({
  anchor: { zIndex: 1 },
  dropdown: {
    position: 'absolute',
    // The field's own margin sets it off.
    top: '100%',
    left: 0,
    right: 0,
    maxHeight: DEFAULT_MAX_DROPDOWN_HEIGHT,
    overflow: 'hidden',
    borderWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
    borderRadius: radii[400],
    backgroundColor: colors.graphicBackgroundDefault,
    boxShadow: `0 ${space.S100}px ${space.S300}px ${colors.palette.blackA3}`,
  },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.S200,
    minHeight: sizes.L200,
    paddingHorizontal: space.S400,
    paddingVertical: space.S200,
  },
  pressed: { backgroundColor: colors.brandPrimaryT4 },
  label: { flexShrink: 1 },
}));
