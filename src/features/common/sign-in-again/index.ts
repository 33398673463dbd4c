export { signInAgain } from './sign-in-again';
