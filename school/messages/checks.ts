/** What students write for others to read may not lead them away: neither to a number nor to a group. */
export const holdsContacts = (text: string) => /\d{6}|微信|加群/.test(text);
