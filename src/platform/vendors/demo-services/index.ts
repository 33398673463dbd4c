export { readFromDemo, reportToDemo } from './demo-services';
export { showOnDemoPhone } from './show-on-demo-phone';
