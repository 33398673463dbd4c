export const imageRegistry = {
  imagePlaceHolder: require('@/assets/png/image-placeholder.png'),
  imagePlaceHolderSimple: require('@/assets/png/image-placeholder-simple.png'),
  trackedPropertiesPlaceholder: require('@/assets/png/blips-bg.png'),
  timeToRemortgage: require('@/assets/png/time-to-remortgage.png'),
  production: require('@/assets/png/app-icon-prod.png'),
  toolboxJourneyLine: require('@/assets/png/quarvo-toolbox-journey-line.png'),
} satisfies Record<string, number>;

export type ImageName = keyof typeof imageRegistry;
