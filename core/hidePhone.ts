/** A phone number that others may see: the digits in its middle are hidden. */
export const hidePhone = (phone = '') => `${phone.slice(0, 3)}*****${phone.slice(8)}`;
