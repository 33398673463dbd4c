import type { WebDataEraserProps } from './types';

/** The pages share their storage with the app here, which is no place to empty. */
export const WebDataEraser: (props: WebDataEraserProps) => null = () => null;
