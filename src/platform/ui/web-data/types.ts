export type WebDataEraserProps = {
  /** The site whose storage is emptied. */
  origin: string;
  onErased: () => void;
};
