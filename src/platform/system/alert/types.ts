/** A dialog of the system's own, which only one of its buttons closes. */
export type SystemAlert = {
  title: string;
  message?: string;
  buttons: { text: string; style?: 'cancel' | 'destructive'; onPress?: () => void }[];
};
