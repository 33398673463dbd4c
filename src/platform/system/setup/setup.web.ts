import { TextInput } from 'react-native';

import { IS_DEMO } from '@/config';
import { interceptHistory } from '@/platform/system/back-button';

import { dragRowsByMouse } from './drag-rows-by-mouse';

interceptHistory();
dragRowsByMouse();

// The demo page says when it has changed something that is read only at the start, such as the account.
if (IS_DEMO) {
  new BroadcastChannel('quarvo-demo').onmessage = ({ data: address }: MessageEvent<string | null>) => {
    if (address) window.location.assign(address);
    else window.location.reload();
  };
}

// The bottom sheet's text input asks for the focused input by a name that react-native-web does not have yet.
const state: { currentlyFocusedInput?: unknown; currentlyFocusedField: unknown } = TextInput.State;
state.currentlyFocusedInput ??= state.currentlyFocusedField;
