/** A record of the API of which a document may have selected, or the server sent, only a part. */
export type Sparse<T> = T extends readonly (infer Item)[]
  ? readonly Sparse<Item>[]
  : T extends object
    ? { [Key in Exclude<keyof T, '__typename'>]?: Sparse<T[Key]> | null }
    : T;
