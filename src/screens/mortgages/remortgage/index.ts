export { RemortgageDataCaptureScreen } from './remortgage-data-capture-screen';
