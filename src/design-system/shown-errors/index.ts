export { ErrorsInView, showFirstError, useErrorRef } from './shown-errors';
