import { useState } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { ReplayMask } from '@/design-system/replay-mask';
import { TextInput, type TextInputProps } from '@/design-system/text-input';
import { useTheme } from '@/design-system/theme';

type PasswordTestIds = { field: string; input: string; show: string; hide: string };

type Props = Omit<TextInputProps, 'inputProps' | 'testID'> & { testIDs: PasswordTestIds };

/** A password field whose eye appears with the first character. */
export function PasswordInput({ testIDs, ...props }: Props) {
  const { colors } = useTheme();
  const [isMasked, setIsMasked] = useState(true);

  const eye = props.value ? (
    <Button
      variant="unfilled"
      testID={isMasked ? testIDs.show : testIDs.hide}
      icon={isMasked ? 'passwordVisible' : 'passwordHidden'}
      iconColor={colors.graphicIconsDefault}
      accessibilityLabel={isMasked ? 'Show password' : 'Hide password'}
      accessibilityHint={isMasked ? 'Shows the password' : 'Hides the password'}
      onPress={() => setIsMasked(!isMasked)}
      style={styles.eye}
    />
  ) : null;

  return (
    <ReplayMask>
      <TextInput
        label="Password"
        autoCapitalize="none"
        autoComplete="current-password"
        returnKeyType="go"
        {...props}
        testID={testIDs.field}
        secureTextEntry={isMasked}
        inputProps={{ testID: testIDs.input, endAdornment: eye }}
      />
    </ReplayMask>
  );
}

const styles = StyleSheet.create(({ space }) => ({ eye: { marginRight: -space.S300 } }));
