/*
 * Loads the gallery's page modules in parallel and merges their `pages` into one record; when two
 * share a name, the later one in the list wins.
 */
import type { GalleryPages } from './Root';

/** Every page of the gallery, by name. */
export async function pages(): Promise<GalleryPages> {
  const files = await Promise.all([
    import('./dialogs'),
    import('./question'),
    import('./frame'),
    import('./kit'),
    import('./chapters'),
    import('./review'),
    import('./richText'),
    import('./signIn'),
    import('./home'),
    import('./promotion'),
    import('./courseHome'),
    import('./agreements'),
    import('./demonstration'),
    import('./player'),
    import('./publicLessons'),
    import('./account'),
  ]);
  // The empty target keeps the modules' own records unchanged.
  return Object.assign({}, ...files.map((file: { pages: GalleryPages }) => file.pages));
}
