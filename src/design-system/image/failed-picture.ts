import { prefetchPicture } from '@/platform/ui/picture';
import { useRetry } from '@/services/network';

type Props = { uri: string; onCome: () => void };

/** Draws nothing. Waits for a picture that has failed, while something else stands in its place. */
export function FailedPicture({ uri, onCome }: Props) {
  useRetry(async () => {
    const hasCome = await prefetchPicture(uri);
    if (hasCome) onCome();
  });
  return null;
}
