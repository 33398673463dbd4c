export { AgentValuationFormScreen } from './agent-valuation-form-screen';
