/** In the browser they come with a script of their own. */
export const BUNDLED_COMPONENTS = undefined;
