export { FloatingValuationCard, InlineValuationWidget } from './valuation-prompts';
