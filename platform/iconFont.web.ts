/** The icons' font; a glyph that is drawn before it has come shows when it does. */
export function loadIconFont() {
  const font = new FontFace('icomoon', `url(${require('../app/assets/fonts/icomoon.ttf')})`, { display: 'block' });
  (document.fonts as unknown as Set<FontFace>).add(font);
  font.load().catch((error) => console.log(error));
}
