const mainland = /^[1-9]\d{5}(18|19|20|21|22)?\d{2}(0[1-9]|1[0-2])(0[1-9]|[12]\d|3[01])\d{3}[\dXx]$/;
const hongKong = /^[A-Z]{1,2}\d{6}\(?[\dA]\)?$/;
const taiwan = /^[A-Z][12]\d{8}$/;

/** The dialog of the older agreements needs a Macau card's last digit, the form takes it only in parentheses. */
const macau = { dialog: /^[157]\d{6}\(?\d\)?$/, form: /^[157]\d{6}(\(\d\))?$/ };

/** Whether a text has the form of an identity card's number. */
export const identityVerification = (text: string, place: keyof typeof macau) =>
  [mainland, hongKong, taiwan, macau[place]].some((form) => form.test(text));
