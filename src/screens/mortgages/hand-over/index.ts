export { NuskHandoverScreen } from './nusk-handover-screen';
