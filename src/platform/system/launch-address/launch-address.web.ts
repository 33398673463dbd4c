const { pathname, search } = window.location;

/** With one leading slash: the browser's history would take "//search-home" for another site, and throw. */
export const LAUNCH_ADDRESS: string | undefined = pathname.replace(/^\/+/, '/') + search;
