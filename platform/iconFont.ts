/** The phone app carries the font among its own resources. */
export const loadIconFont = () => {};
