import type { RefObject } from 'react';
import type { View } from 'react-native';

type WheelTurn = {
  /** The pointer's place in the view. */
  x: number;
  y: number;
  deltaX: number;
  deltaY: number;
  /** A pinch on a trackpad arrives as many small turns. */
  isPinch: boolean;
};

/** Takes over the mouse wheel and the trackpad above a view. */
export type UseWheel = (view: RefObject<View | null>, onTurn: (turn: WheelTurn) => void) => void;
