/** The bar below the lessons: sharing the course, and the advert of its stage. Nothing without either. */
export function CourseFoot() {
  return null;
}
