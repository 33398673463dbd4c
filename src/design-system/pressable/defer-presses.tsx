import { createContext, use, useEffect, useState, type ReactNode } from 'react';

type Deferral = { isOn: boolean; press?: () => unknown };

const DeferralContext = createContext<Deferral | undefined>(undefined);

export const useDeferral = () => use(DeferralContext);

type Props = {
  /** What the controls act on is still on its way. */
  when: boolean;
  children: ReactNode;
};

/** Defers the last press on the controls inside until what they act on has come. */
export function DeferPresses({ when, children }: Props) {
  const [deferral] = useState<Deferral>(() => ({ isOn: when }));

  useEffect(() => {
    const { press } = deferral;
    Object.assign(deferral, { isOn: when, press: undefined });
    press?.();
  }, [deferral, when]);

  return <DeferralContext value={deferral}>{children}</DeferralContext>;
}
