export { runDemoForTests } from './run-demo-for-tests';
