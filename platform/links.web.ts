export async function openLink(address: string) {
  globalThis.open(address, '_blank', 'noopener');
}
export const canOpenLink = async (address: string) => /^https?:/.test(address);
