/** Rejects when the text was not written. */
export async function copyText(text: string): Promise<void> {
  const { setStringAsync } = require('expo-clipboard') as typeof import('expo-clipboard');
  if (!(await setStringAsync(text))) throw new Error('The clipboard refused the text');
}
