export type WebDataEraserProps = {
  /** Whose pages are to forget what they have stored. */
  origin: string;
  onErased: () => void;
};
