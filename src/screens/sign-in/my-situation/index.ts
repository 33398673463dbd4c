export { MySituationScreen } from './my-situation-screen';
