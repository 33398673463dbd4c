export { MyHomeScreen } from './my-home-screen';
