export { BuyingSchemes } from './buying-schemes';
export {
  extractNonSchemeKeywords,
  getChosenSchemes,
  getSchemeLabel,
  recreateKeywords,
} from './scheme-keywords';
