export { forgetSaved, markSaved } from './mark-saved';
export { getSearchOnShow, useSearchOnShow } from './use-search-on-show';
export { useReturnFromResults } from './use-return-from-results';
