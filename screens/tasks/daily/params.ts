/** The day whose result becomes a picture, YYYY-MM-DD. */
export interface PictureOfDayParams {
  date?: string;
}
