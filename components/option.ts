/** One of several to choose from. */
export interface Option<T> {
  id: T;
  name: string;
}

export interface ChooserProps<T> {
  options: readonly Option<T>[];
  chosen: T;
  onChoose: (id: T) => void;
}
