import type { Coordinates } from '@/utils/coordinates';

/** Follows the device for as long as the user permits it, and never asks. Answers the function that ends it. */
export function watchOwnPosition(onChange: (position: Coordinates | undefined) => void): () => void {
  const stopper = new AbortController();
  let watch: number | undefined;

  function follow(isPermitted: boolean) {
    if (watch !== undefined) navigator.geolocation.clearWatch(watch);
    onChange(undefined);
    watch = isPermitted ? navigator.geolocation.watchPosition(({ coords }) => onChange(coords)) : undefined;
  }

  navigator.permissions
    ?.query({ name: 'geolocation' })
    .then((permission) => {
      const update = () => follow(permission.state === 'granted');
      permission.addEventListener('change', update, { signal: stopper.signal });
      if (!stopper.signal.aborted) update();
    })
    // A browser that will not tell shows no dot.
    .catch(() => undefined);

  return () => {
    stopper.abort();
    follow(false);
  };
}
