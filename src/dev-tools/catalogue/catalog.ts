/*
 * Gathers the sections from the story modules into the one list that the catalogue draws. Stories
 * are built while these modules load, so the list is complete before the screen first renders. A
 * section that is exported but not added here does not appear.
 */
import type { CatalogEntry } from './define-stories';
import * as buttons from './stories/button.stories';
import * as choices from './stories/choice.stories';
import { collapsibleTabs } from './stories/collapsible-tabs.stories';
import * as tokens from './stories/design-tokens.stories';
import { drawer } from './stories/drawer.stories';
import * as features from './stories/feature.stories';
import * as feedback from './stories/feedback.stories';
import * as inputs from './stories/input.stories';
import * as layout from './stories/layout.stories';
import { lineChart } from './stories/line-chart.stories';
import { longList } from './stories/long-list.stories';
import * as media from './stories/media.stories';
import * as navigation from './stories/navigation.stories';
import * as overlays from './stories/overlay.stories';
import * as progress from './stories/progress.stories';
import { slider } from './stories/slider.stories';
import * as text from './stories/text.stories';

/**
 * The order here is the order on the screen, and the tab draws the first four entries before the
 * rest, so whatever stands at the top also decides how fast the catalogue opens. Titles have to be
 * unique, since each serves as the React key and as part of the test ID of its section.
 */
export const CATALOG: CatalogEntry[] = [
  navigation.accordion,
  overlays.actionSheet,
  features.alertButton,
  feedback.banner,
  buttons.button,
  feedback.callout,
  media.carousel,
  choices.checkbox,
  navigation.chip,
  collapsibleTabs,
  layout.container,
  choices.controls,
  tokens.designTokens,
  drawer,
  feedback.emptyState,
  navigation.header,
  media.icon,
  media.iconSet,
  media.illustration,
  media.image,
  media.imageZoom,
  feedback.info,
  layout.row,
  layout.column,
  lineChart,
  text.link,
  text.list,
  progress.loadingSpinner,
  media.logo,
  longList,
  features.map,
  navigation.navLink,
  inputs.picker,
  text.pill,
  progress.progressBar,
  progress.progressDots,
  choices.radioButton,
  choices.radioButtonGroup,
  layout.safeAreaView,
  text.sectionHeader,
  choices.sentimentRating,
  layout.separator,
  progress.skeleton,
  slider,
  progress.stepIndicator,
  navigation.tabs,
  text.text,
  inputs.textInput,
  overlays.toast,
  choices.toggle,
  buttons.toggleButton,
  overlays.tooltip,
  features.triStateFilter,
  text.unorderedList,
];
