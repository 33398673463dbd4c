import { getItemAsync, setItemAsync } from 'expo-secure-store';

import type { SecureStore } from './types';

export const secureStore: SecureStore = { getItem: getItemAsync, setItem: setItemAsync };
