import { Alert } from 'react-native';

import type { SystemAlert } from './types';

export function showAlert({ title, message, buttons }: SystemAlert): void {
  Alert.alert(title, message, buttons, { cancelable: false });
}
