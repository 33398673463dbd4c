export { ItalicText } from './italic-text';
