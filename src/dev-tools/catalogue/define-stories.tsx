import type { ComponentType, PropsWithChildren, ReactElement } from 'react';

/** The height of the frame for a preview that fills whatever it is given. */
export const STORY_CARD_HEIGHT = 160;

type Story<Props> = {
  /** For a name that is not the story's key with blanks put in. */
  name?: string;
  /** Each replaces the default input of that name whole. */
  args?: Partial<Props>;
  /** Drawn in place of the component, with the same inputs. It may keep state. */
  render?: ComponentType<Props>;
};

type Cards = {
  title: string;
  /** Small previews share a row even on a phone. */
  isSmall?: boolean;
  /** Without one a preview is as high as its content. */
  height?: number;
};

type StoryModule<Props> = Cards & {
  component: ComponentType<Props>;
  args: NoInfer<Props>;
  decorator?: ComponentType<PropsWithChildren>;
  stories: Record<string, Story<NoInfer<Props>>>;
};

export type CatalogEntry = Cards & { stories: { name: string; preview: ReactElement }[] };

function renderStory<Props extends object>(
  { component, args, decorator: Decorator }: StoryModule<Props>,
  story: Story<Props>,
) {
  const Component = story.render ?? component;
  const preview = <Component {...args} {...story.args} />;
  return Decorator ? <Decorator>{preview}</Decorator> : preview;
}

/** Checks a component's stories against its inputs, and makes a section of the catalogue of them. */
export function defineStories<Props extends object>(module: StoryModule<Props>): CatalogEntry {
  const { title, isSmall, height } = module;
  const stories = Object.entries(module.stories).map(([key, story]) => ({
    name: story.name ?? key.replace(/([a-z])([A-Z])/g, '$1 $2'),
    preview: renderStory(module, story),
  }));
  return { title, isSmall, height, stories };
}
