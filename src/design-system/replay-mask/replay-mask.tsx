import { View } from 'react-native';

import { amplitudeClient } from '@/platform/vendors/amplitude';
import { MaskedView, type MaskedViewProps } from '@/platform/vendors/replay';

/** Wraps what a session replay must not show: passwords, passcodes, names and addresses. */
export function ReplayMask(props: MaskedViewProps) {
  return amplitudeClient.isEnabled() ? <MaskedView {...props} /> : <View {...props} />;
}
