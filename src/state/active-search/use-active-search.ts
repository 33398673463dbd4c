import { create } from 'zustand';

import { removeItem, setItem, StorageKeys } from '@/storage';

type ActiveSearch = { geoLabel?: string };

type ActiveSearchState = {
  /** Null at every launch: the stored copy is not read back. */
  search: ActiveSearch | null;
  setSearch: (search: ActiveSearch) => void;
  clearSearch: () => void;
};

const useActiveSearchState = create<ActiveSearchState>()((set) => ({
  search: null,
  setSearch: (search) => {
    setItem(StorageKeys.ACTIVE_SEARCH, search);
    set({ search });
  },
  clearSearch: () => {
    removeItem(StorageKeys.ACTIVE_SEARCH);
    set({ search: null });
  },
}));

const useSearch = () => useActiveSearchState((state) => state.search);
const useSetSearch = () => useActiveSearchState((state) => state.setSearch);
const useClearSearch = () => useActiveSearchState((state) => state.clearSearch);

/** The place that every search bar shows. `useActiveSearch.use.search()` subscribes to that field alone. */
export const useActiveSearch = Object.assign(useActiveSearchState, {
  use: { search: useSearch, setSearch: useSetSearch, clearSearch: useClearSearch },
});
