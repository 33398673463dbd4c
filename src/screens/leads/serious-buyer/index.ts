export { NuskSBQuestionControllerScreen } from './nusk-sb-question-controller-screen';
