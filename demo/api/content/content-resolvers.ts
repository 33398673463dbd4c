import { AGENTS } from '../../world/agents';
import { PLACES } from '../../world/places';
import type { Resolvers } from '../context';
import { presentLocalArea } from './area-insights';
import { bulletList, richText } from './rich-text';

const developers = [...new Set(AGENTS.filter(({ isDeveloper }) => isDeveloper).map(({ brand }) => brand))];

/** By the entry ids that the app has as its defaults. */
const ENTRIES = new Map([
  ['7QwXk2PzRm9TbYc4NvHsLe', richText(bulletList(developers.sort()))],
  [
    '8GhUy6KtWq3JxDn5CfAeVr',
    richText(
      bulletList([
        'Brightside Removals',
        ['Nusk Group', ['Nusk Mortgages', 'Nusk Insurance']],
        'Tern Broadband',
      ]),
    ),
  ],
]);

export const contentResolvers: Resolvers = {
  Query: {
    insightsArea(_, { outcode }: { outcode: string }, { origin }) {
      const place = PLACES.find(({ outcodes }) => outcodes.includes(outcode.toUpperCase()));
      return place
        ? { __typename: 'InsightsArea', localArea: presentLocalArea(place, origin) }
        : { __typename: 'InsightsAreaError', errorCode: 'OUTCODE_NOT_FOUND' };
    },

    componentRichTextById(_, { entryId }: { entryId: string }) {
      const content = ENTRIES.get(entryId);
      return content
        ? { __typename: 'ComponentRichText', content }
        : { __typename: 'CMSError', errorCode: 'ENTRY_NOT_FOUND' };
    },
  },
};
