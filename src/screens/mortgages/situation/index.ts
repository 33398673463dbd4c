export { MortgageSituationScreen } from './mortgage-situation-screen';
