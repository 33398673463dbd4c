// An entry of its own: whatever the index names is part of the browser's first script.
export { SignedInHome } from './components/signed-in-home';
