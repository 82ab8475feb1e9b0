/** A phone number that others may see: the digits in its middle are hidden. */
export const hidePhone = (phone?: string | null) => `${(phone ?? '').slice(0, 3)}*****${(phone ?? '').slice(8)}`;
