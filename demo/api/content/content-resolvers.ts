import { AGENTS } from '../../world/agents';
import type { Resolvers } from '../context';
import { findReportedArea } from '../sold-prices';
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
      const reported = findReportedArea(outcode.toUpperCase());
      return reported
        ? { __typename: 'InsightsArea', localArea: presentLocalArea(reported, origin) }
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
