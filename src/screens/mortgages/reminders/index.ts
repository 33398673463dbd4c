export { MortgageRemindersScreen } from './mortgage-reminders-screen';
