import { sameId } from '../../../models/ids';
import type { Sku, SkuGroup } from '../../../services/goodsDetail';
import type { Id } from '../../../services/records';

/** What the student has chosen: by ids, so that it stays his when the goods load anew. */
export interface Choice {
  /** The place of the type. */
  type: number;
  sku: Id;
}

export const canBuy = ({ sku_status }: Sku) => sameId(sku_status, 2);

const firstToBuy = ({ sku }: SkuGroup) => sku.find(canBuy) ?? sku[0];

/** A type with its first subject that can still be bought. */
export function chooseType(groups: readonly SkuGroup[], type: number): Choice | undefined {
  const sku = groups[type] && firstToBuy(groups[type]);
  return sku && { type, sku: sku.id };
}

/** Begins with the first type that is still open. */
export const firstChoice = (groups: readonly SkuGroup[]) =>
  chooseType(
    groups,
    Math.max(
      0,
      groups.findIndex(({ category_status }) => sameId(category_status, 1)),
    ),
  );

export const findSku = (groups: readonly SkuGroup[], sku: Id): Choice | undefined => {
  const type = groups.findIndex((group) => group.sku.some(({ id }) => sameId(id, sku)));
  return type < 0 ? undefined : { type, sku };
};

/** The chosen type and subject as they are now; what is no longer sold gives way to the first choice. */
export function chosenOf(groups: readonly SkuGroup[], choice: Choice | undefined) {
  const held = choice && groups[choice.type]?.sku.some(({ id }) => sameId(id, choice.sku)) ? choice : undefined;
  const current = held ?? (choice && findSku(groups, choice.sku)) ?? firstChoice(groups);
  const group = current && groups[current.type];
  const sku = group?.sku.find(({ id }) => sameId(id, current?.sku));
  return group && sku && { type: current.type, group, sku };
}
