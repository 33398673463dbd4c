import { useNavigation, useRoute, type ParamListBase } from '@react-navigation/native';
import type { NativeStackHeaderProps, NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useLayoutEffect, useRef, type DependencyList } from 'react';

import { BackButton } from './back-button';
import { Header, type HeaderProps } from './header';

export type UseHeaderProps = HeaderProps & { hideBackButton?: boolean };

function customHeaderRenderer(
  { options, back, navigation }: NativeStackHeaderProps,
  { hideBackButton, ...props }: UseHeaderProps,
) {
  const title = options.title || (typeof options.headerTitle === 'string' ? options.headerTitle : undefined);
  const goBack = back && !hideBackButton ? () => navigation.goBack() : undefined;
  const hasOwnLeftAction = props.LeftActionComponent || props.onLeftPress || props.leftIcon || props.leftText;

  return (
    <Header
      title={title}
      onLeftPress={goBack}
      LeftActionComponent={goBack && !hasOwnLeftAction ? <BackButton onPress={goBack} /> : undefined}
      {...props}
    />
  );
}

/** Gives the calling screen a header, and renews it whenever one of `values` changes. */
export function useHeader(props: UseHeaderProps, values: DependencyList = []) {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const route = useRoute();
  const installedFor = useRef<DependencyList>([]);

  // Setting options renders the screen again, so new `props` alone must not do it.
  useLayoutEffect(() => {
    const current = [navigation, route, ...values];
    if (current.every((value, index) => Object.is(value, installedFor.current[index]))) return;

    installedFor.current = current;
    navigation.setOptions({
      headerShown: true,
      header: (header) => customHeaderRenderer(header, props),
      // A browser names the tab and its history after it.
      ...(typeof props.title === 'string' && props.title && { title: props.title }),
    });
  });
}
