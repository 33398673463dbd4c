import { NavigationContext } from '@react-navigation/native';
import { Fragment, use, type ReactElement, type ReactNode, type Ref } from 'react';
import { View, type StyleProp, type Text as NativeText, type TextStyle, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import type { IconName } from '@/design-system/icon';
import { ReplayMask } from '@/design-system/replay-mask';
import { useSafeAreaInsetsStyle, type SafeAreaEdge } from '@/design-system/screen';
import { Text } from '@/design-system/text';
import { space } from '@/design-system/tokens';
import { nameScreen } from '@/platform/ui/screen-reader';

import { HeaderAction } from './header-action';

/** Below the status bar, in every header, so that the back arrow stays in its place. */
export const HEADER_ROW_HEIGHT = space.M400;

export type HeaderProps = {
  title?: string | ReactElement;
  titleTestID?: string;
  titleRef?: Ref<NativeText>;
  /** For an address that may be the user's own, which no recording shows. */
  isTitleMasked?: boolean;
  /** "center" centres the title on the bar, "flex" between the actions. */
  titleMode?: 'center' | 'flex';
  titleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  safeAreaEdges?: readonly SafeAreaEdge[];
  /** For the row. */
  style?: StyleProp<ViewStyle>;
  /** For the outer box. */
  containerStyle?: StyleProp<ViewStyle>;

  LeftActionComponent?: ReactNode;
  leftIcon?: IconName;
  leftIconColor?: string;
  /** What a screen reader calls the icon; back and close icons name themselves. */
  leftIconLabel?: string;
  leftText?: string;
  onLeftPress?: () => void;

  RightActionComponent?: ReactNode;
  rightIcon?: IconName;
  rightIconColor?: string;
  rightIconLabel?: string;
  rightText?: string;
  onRightPress?: () => void;
};

export function Header({
  title,
  titleMode = 'center',
  backgroundColor,
  safeAreaEdges = ['top'],
  ...props
}: HeaderProps) {
  const insets = useSafeAreaInsetsStyle(safeAreaEdges);
  const screen = use(NavigationContext);
  const isOnColor = backgroundColor !== undefined;
  const TitleMask = props.isTitleMasked ? ReplayMask : Fragment;

  return (
    <View
      testID="header"
      style={[styles.container, isOnColor && { backgroundColor }, insets, props.containerStyle]}
    >
      <View style={[styles.row, props.style]}>
        <HeaderAction
          ActionComponent={props.LeftActionComponent}
          text={props.leftText}
          icon={props.leftIcon}
          iconColor={props.leftIconColor}
          iconLabel={props.leftIconLabel}
          onPress={props.onLeftPress}
          isOnColor={isOnColor}
        />
        {title ? (
          <View
            pointerEvents="none"
            style={[
              titleMode === 'center' ? styles.centeredTitle : styles.flexTitle,
              props.titleContainerStyle,
            ]}
          >
            <TitleMask>
              {typeof title === 'string' ? (
                <Text
                  ref={props.titleRef ?? nameScreen(screen, 'title')}
                  role="heading"
                  fontGroup="whisk"
                  fontFamily="bodySemiBold"
                  align="center"
                  numberOfLines={1}
                  // With larger text, many a title would be cut on a small phone.
                  maxFontSizeMultiplier={1}
                  testID={props.titleTestID}
                  style={[styles.title, props.titleStyle]}
                >
                  {title}
                </Text>
              ) : (
                title
              )}
            </TitleMask>
          </View>
        ) : null}
        <HeaderAction
          ActionComponent={props.RightActionComponent}
          text={props.rightText}
          icon={props.rightIcon}
          iconColor={props.rightIconColor}
          iconLabel={props.rightIconLabel}
          onPress={props.onRightPress}
          isOnColor={isOnColor}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, space }) => ({
  container: {
    width: '100%',
    paddingHorizontal: space.S200 - space.S060,
    backgroundColor: colors.graphicBackgroundDefault,
  },
  row: {
    height: HEADER_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  centeredTitle: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.M300,
  },
  flexTitle: { flex: 1, justifyContent: 'center' },
  title: { maxWidth: '100%' },
}));
