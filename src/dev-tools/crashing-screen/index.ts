export { CrashingScreen } from './crashing-screen';
