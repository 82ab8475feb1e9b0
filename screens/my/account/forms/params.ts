export interface DetailParams {
  /** The page's title, which chooses the form. */
  header?: string;
  account?: string;
  /** "login": the forms follow one another and complete a new account. */
  fromRouter?: 'login';
}
