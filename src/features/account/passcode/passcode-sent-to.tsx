/*
 * Puts a sentence above EmailRow and hands its props on unchanged, so onEdit decides here too
 * whether editing is offered.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { Text } from '@/design-system/text';

import { EmailRow } from './email-row';

export function PasscodeSentTo(address: ComponentProps<typeof EmailRow>) {
  return (
    <View>
      <Text>{'Check your email, we’ve sent a one-time passcode to: '}</Text>
      <EmailRow {...address} />
    </View>
  );
}
