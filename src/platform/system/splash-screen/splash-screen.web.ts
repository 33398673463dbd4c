// The page's style sheet shows the splash for exactly as long as the app has drawn nothing.

export async function holdSplashScreen(): Promise<void> {}

export function hideSplashScreen(): void {}
