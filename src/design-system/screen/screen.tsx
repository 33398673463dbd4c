import { useImperativeHandle, useRef, type ComponentType, type ReactNode, type Ref } from 'react';
import {
  KeyboardAvoidingView,
  View,
  type KeyboardAvoidingViewProps,
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { ErrorsInView } from '@/design-system/shown-errors';
import { KeyboardAwareScrollView } from '@/platform/ui/keyboard';

import { containerStyles } from './container';
import { FocusAwareStatusBar, type BarStyle } from './status-bars';
import { useAutoScroll, type ScrollToggleThreshold } from './use-auto-scroll';
import { useSafeAreaInsetsStyle, type SafeAreaEdge } from './use-safe-area-insets-style';

/** The distance kept between a focused input and the keyboard. */
export const DEFAULT_BOTTOM_OFFSET = 50;

/** "auto" scrolls only while the content does not fit. */
type ScreenPreset = 'fixed' | 'scroll' | 'auto';

type BaseProps = {
  children?: ReactNode;
  safeAreaEdges?: readonly SafeAreaEdge[];
  /** Colours the outer frame only, which shows in the safe areas. */
  backgroundColor?: string;
  statusBarStyle?: BarStyle;
  /** For the content area. */
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** For the outer frame. */
  containerStyle?: StyleProp<ViewStyle>;
  constrainWidth?: boolean;
  testID?: string;
  accessibilityLabel?: string;
};

type FixedProps = BaseProps & {
  preset?: 'fixed';
  keyboardOffset?: number;
  KeyboardAvoidingViewProps?: KeyboardAvoidingViewProps;
  ref?: Ref<KeyboardAvoidingView>;
};

type ScrollingProps = BaseProps & {
  preset: Exclude<ScreenPreset, 'fixed'>;
  keyboardBottomOffset?: number;
  keyboardShouldPersistTaps?: 'always' | 'never' | 'handled';
  ScrollViewComponent?: ComponentType<ScrollViewProps>;
  ScrollViewProps?: ScrollViewProps;
  scrollEnabledToggleThreshold?: ScrollToggleThreshold;
  ref?: Ref<ScrollView>;
};

type Props = FixedProps | ScrollingProps;

const isScrolling = (props: Props): props is ScrollingProps =>
  props.preset === 'scroll' || props.preset === 'auto';

// On Android the styling engine looks only one level into a nested list of styles.
const joinStyles = (...parts: unknown[]) => parts.flat(Infinity) as StyleProp<ViewStyle>;

export function Screen(props: Props) {
  const { safeAreaEdges, backgroundColor, containerStyle, constrainWidth, statusBarStyle } = props;
  const insets = useSafeAreaInsetsStyle(safeAreaEdges);

  const frameStyle = [
    styles.surface,
    backgroundColor ? { backgroundColor } : undefined,
    insets,
    containerStyle,
  ];
  const areaStyle = [styles.surface, constrainWidth && containerStyles.column, props.style];
  const content = (
    <>
      <FocusAwareStatusBar barStyle={statusBarStyle} />
      {props.children}
    </>
  );

  return isScrolling(props) ? (
    <View style={frameStyle}>
      <ScrollingArea {...props} style={areaStyle}>
        {content}
      </ScrollingArea>
    </View>
  ) : (
    <View testID={props.testID} aria-label={props.accessibilityLabel} style={frameStyle}>
      <FixedArea {...props} style={areaStyle}>
        {content}
      </FixedArea>
    </View>
  );
}

function FixedArea({
  ref,
  keyboardOffset = 0,
  KeyboardAvoidingViewProps: viewProps,
  style,
  contentContainerStyle,
  children,
}: FixedProps) {
  return (
    <KeyboardAvoidingView
      ref={ref}
      keyboardVerticalOffset={keyboardOffset}
      {...viewProps}
      style={joinStyles(style, contentContainerStyle, viewProps?.style)}
    >
      {children}
    </KeyboardAvoidingView>
  );
}

function ScrollingArea({
  ref,
  preset,
  testID,
  accessibilityLabel,
  keyboardBottomOffset = DEFAULT_BOTTOM_OFFSET,
  keyboardShouldPersistTaps = 'handled',
  ScrollViewComponent,
  ScrollViewProps: scrollProps,
  scrollEnabledToggleThreshold,
  style,
  contentContainerStyle,
  children,
}: ScrollingProps) {
  const autoScrollProps = useAutoScroll(scrollEnabledToggleThreshold, scrollProps);
  const scroller = useRef<ScrollView>(null);
  useImperativeHandle<ScrollView | null, ScrollView | null>(ref, () => scroller.current, []);

  return (
    <KeyboardAwareScrollView
      {...scrollProps}
      {...(preset === 'auto' && autoScrollProps)}
      ref={scroller}
      testID={testID}
      aria-label={accessibilityLabel}
      bottomOffset={keyboardBottomOffset}
      keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      ScrollViewComponent={ScrollViewComponent}
      style={joinStyles(style, scrollProps?.style)}
      contentContainerStyle={joinStyles(scrollProps?.contentContainerStyle, contentContainerStyle)}
    >
      <ErrorsInView page={scroller}>{children}</ErrorsInView>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create((theme) => ({
  surface: { flex: 1, backgroundColor: theme.colors.graphicBackgroundDefault },
}));
