/** For a view that something covers: on Android a key still reaches its controls, whose clicks end here. No touch does. */
export const BLOCK_KEYS: object = {
  onClickCapture: (event: { stopPropagation: () => void }) => event.stopPropagation(),
};
