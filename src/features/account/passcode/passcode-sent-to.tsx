import { ReplayMask } from '@/design-system/replay-mask';
import { Text } from '@/design-system/text';

export function PasscodeSentTo({ email }: { email: string }) {
  return (
    <ReplayMask>
      <Text>{'Check your email, we’ve sent a one-time passcode to: '}</Text>
      <Text fontFamily="bodySemiBold">{email}</Text>
    </ReplayMask>
  );
}
