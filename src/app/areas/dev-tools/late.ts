/*
 * Wraps the demo pages and the inspector's overlays in components that require their module only
 * when they are drawn, and draw nothing where the setting is off.
 */
import { createElement, type ComponentProps } from 'react';

// The setting is read in place, so that the bundler drops these from every other build.

export const CatalogueScreen = () =>
  process.env.EXPO_PUBLIC_DEMO === '1'
    ? createElement(
        (require('@/dev-tools/catalogue') as typeof import('@/dev-tools/catalogue')).CatalogueScreen,
      )
    : null;

/**
 * `typeof import` is a type only and leaves no trace in the bundle, unlike an ordinary import.
 */
type SampleProps = ComponentProps<typeof import('@/dev-tools/screen-samples').SampleScreen>;

export const SampleScreen = (props: SampleProps) =>
  process.env.EXPO_PUBLIC_DEMO === '1'
    ? createElement(
        (require('@/dev-tools/screen-samples') as typeof import('@/dev-tools/screen-samples')).SampleScreen,
        props,
      )
    : null;

export const LongListScreen = () =>
  process.env.EXPO_PUBLIC_DEMO === '1'
    ? createElement(
        (require('@/dev-tools/long-list') as typeof import('@/dev-tools/long-list')).LongListScreen,
      )
    : null;

/**
 * Has the same condition as `DesignMode`, so that the overlays and their provider are present
 * together, in development as well.
 */
export const DesignModeOverlays = () =>
  __DEV__ || process.env.EXPO_PUBLIC_DEMO === '1'
    ? createElement(
        (require('@/dev-tools/inspector') as typeof import('@/dev-tools/inspector')).DesignModeOverlays,
      )
    : null;
