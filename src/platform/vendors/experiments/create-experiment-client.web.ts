export { createDemoClient as createExperimentClient } from './create-demo-client';
