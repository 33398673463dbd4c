import type * as Library from '@amplitude/plugin-session-replay-react-native';

import type { MaskedViewProps } from './types';

/** Masks whether or not a recording runs: one can start while the view is on the screen. */
export function MaskedView(props: MaskedViewProps) {
  const { AmpMaskView }: typeof Library = require('@amplitude/plugin-session-replay-react-native');
  return <AmpMaskView mask="amp-mask" {...props} />;
}
