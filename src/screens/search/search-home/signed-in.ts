// Not exported by the index, as all that the index exports is part of the browser's first script.
export { SignedInHome } from './components/signed-in-home';
