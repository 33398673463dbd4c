export { migrateSearchProfileScoreRemapping, migrateSearchProfileToPartialScores } from './migrations';
export {
  getAnsweredTags,
  getSearchProfile,
  removeTagPreference,
  setSmartTagScores,
  type SearchProfile,
  /** @internal */
  type SmartTagScores,
} from './search-profile';
export * from './smart-tags';
