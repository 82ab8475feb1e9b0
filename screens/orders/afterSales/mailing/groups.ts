import type { MaterialGroup, MaterialGroups } from '../../../../services/afterSales';

export interface ListedGroup extends MaterialGroup {
  id: number;
}

/** Groups of materials in the order of their ids. */
export const listGroups = (groups: MaterialGroups = {}): ListedGroup[] =>
  Object.entries(groups)
    .map(([id, group]) => ({ ...group, id: Number(id) }))
    .sort((one, other) => one.id - other.id);

/** Those that were chosen, from their ids joined by ",". */
export function chosenGroups(groups: MaterialGroups | undefined, chosen: string) {
  const ids = chosen.split(',').map(Number);
  return listGroups(groups).filter(({ id }) => ids.includes(id));
}
