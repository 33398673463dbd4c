import { BackHandler } from 'react-native';

/** Android asks the newest handler first and stops at the one that answers true. */
export function addBackHandler(handler: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    handler();
    return true;
  });
  return () => subscription.remove();
}
