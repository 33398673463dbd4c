export { ChoiceDialog } from './choice-dialog';
