import { saveListing, unSaveListing } from './save-listing';
import { handleToggleSaveListing } from './toggle-save-listing';

// The operations hold nothing of a component, so they are the same for every caller and on every render.
export const useSaveListing = () => ({ saveListing });
export const useUnSaveListing = () => ({ unSaveListing });
export const useToggleSaveListing = () => ({ handleToggleSaveListing });
