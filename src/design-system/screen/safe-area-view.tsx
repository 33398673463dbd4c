import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets, type Edge } from 'react-native-safe-area-context';

type SafeAreaViewProps = ViewProps & { edges?: Edge | readonly Edge[] };

const PADDINGS = { top: 'paddingTop', bottom: 'paddingBottom', left: 'paddingLeft', right: 'paddingRight' };

export function SafeAreaView({ edges = [], style, ...props }: SafeAreaViewProps) {
  const insets = useSafeAreaInsets();
  const padding = Object.fromEntries([edges].flat().map((edge) => [PADDINGS[edge], insets[edge]]));

  return <View testID="safe-area-view" {...props} style={[padding, style]} />;
}
