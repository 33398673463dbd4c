export { readFromDemo, reportToDemo } from './demo-services';
