import { useEffect, useState } from 'react';

import { noteLostPress } from '@/utils/second-tap';

import { PressCover } from './press-cover';

/** A sheet rises for 250 ms, and has then stood still for as long as it takes a finger that was on its way. */
const SETTLING_MS = 650;

/** Lies over what comes up over the screen. Give it another key for each time that something does. */
export function SettlingCover() {
  const [isNeeded, setIsNeeded] = useState(true);

  useEffect(() => {
    const timer = setTimeout(() => setIsNeeded(false), SETTLING_MS);
    return () => clearTimeout(timer);
  }, []);

  return isNeeded && <PressCover onTouch={noteLostPress} />;
}
