/** Whether there is a value at all: an empty text is none, 0 is one. */
export const filterDataisNull = <T>(value: T | null | undefined | ''): value is T =>
  value !== undefined && value !== null && value !== '';

/** The same, and false for an empty list too. */
export const filterDataWithNull = <T>(value: T | null | undefined | ''): value is T =>
  filterDataisNull(value) && (value as { length?: unknown }).length !== 0;

/** Whether a record has any field. */
export const filterDicisEmpty = (value: object | string | null | undefined) => Object.keys(value ?? {}).length > 0;

const mainland = /^1[3-9]\d{9}$/;
const hongKong = /^(852)?(5[1-69]\d{6}|6\d{7}|9[0-8]\d{6})$/;

/** A mobile number of the mainland or of Hong Kong. */
export const regularUserPhone = (text: string) => mainland.test(text) || hongKong.test(text);

/** 6 to 12 letters and digits. */
export const regularUserPassWord = (text: string) => /^[A-Za-z\d]{6,12}$/.test(text);
