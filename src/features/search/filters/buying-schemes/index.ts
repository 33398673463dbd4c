export { BuyingSchemes } from './buying-schemes';
export { extractNonSchemeKeywords, hasSchemeNames } from './scheme-keywords';
