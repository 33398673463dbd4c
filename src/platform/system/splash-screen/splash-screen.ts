import { hide, preventAutoHideAsync } from 'expo-splash-screen';

export async function holdSplashScreen(): Promise<void> {
  await preventAutoHideAsync();
}

export function hideSplashScreen(): void {
  hide();
}
