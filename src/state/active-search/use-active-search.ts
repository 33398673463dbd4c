import { create } from 'zustand';

import { setItem, StorageKeys } from '@/storage';

type ActiveSearch = { geoLabel?: string };

type ActiveSearchState = {
  /** Null at every launch: the stored copy is not read back. */
  search: ActiveSearch | null;
  setSearch: (search: ActiveSearch) => void;
};

const useActiveSearchState = create<ActiveSearchState>()((set) => ({
  search: null,
  setSearch: (search) => {
    setItem(StorageKeys.ACTIVE_SEARCH, search);
    set({ search });
  },
}));

const useSearch = () => useActiveSearchState((state) => state.search);
const useSetSearch = () => useActiveSearchState((state) => state.setSearch);

/** The place that every search bar shows. `useActiveSearch.use.search()` subscribes to that field alone. */
export const useActiveSearch = Object.assign(useActiveSearchState, {
  use: { search: useSearch, setSearch: useSetSearch },
});
