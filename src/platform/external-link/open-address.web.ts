export async function openAddress(address: string): Promise<void> {
  // A phone or e-mail link in a new tab would leave that tab blank.
  window.open(address, /^https?:/i.test(address) ? '_blank' : '_self', 'noopener');
}
