import { sameId } from '../../../models/ids';
import type { SpecialSection } from '../../../services/practice';

/** The sections whose records are to be cleared, in the order in which they were chosen. */
export interface Selection {
  sections: readonly SpecialSection[];
  /** "全选" is ticked. */
  isAll: boolean;
}

export const nothing: Selection = { sections: [], isAll: false };

export const isChosen = ({ sections }: Selection, { id }: SpecialSection) =>
  sections.some((chosen) => sameId(chosen.id, id));

export const toggleSection = (selection: Selection, section: SpecialSection): Selection =>
  isChosen(selection, section)
    ? { sections: selection.sections.filter(({ id }) => !sameId(id, section.id)), isAll: false }
    : { ...selection, sections: [...selection.sections, section] };

export const toggleAll = ({ isAll }: Selection, sections: readonly SpecialSection[]): Selection =>
  isAll ? nothing : { sections, isAll: true };
