import { parseRichTextContent } from '@/features/listing/model';
import type { NewsfeedInsightsQuery } from '@/graphql';
import type { RichTextNode } from '@/services/content';

import type { NewsfeedCardModel } from './types';

const MAX_ROWS = 3;
/** A comma that ends a clause is no part of the price before it. */
const FIGURE = /(£\d+(?:,\d+)*|[\d.]+%)/;

function collectParagraphs(nodes: readonly RichTextNode[]): RichTextNode[] {
  return nodes.flatMap((node) =>
    node.nodeType === 'paragraph' ? node : collectParagraphs(node.content ?? []),
  );
}

/** Prices and percentages stand out, unless the editor has marked the run. */
function autoBoldPatterns(run: RichTextNode): RichTextNode[] {
  if (run.marks?.length) return [run];
  // A split by a capturing group leaves what was captured at the odd places.
  return (run.value ?? '')
    .split(FIGURE)
    .map((value, index) => ({ ...run, value, marks: index % 2 === 1 ? [{ type: 'bold' }] : [] }))
    .filter(({ value }) => value);
}

function parseInsightRows(content: unknown): RichTextNode[][] {
  return collectParagraphs(Array.isArray(content) ? content : [])
    .map((paragraph) => parseRichTextContent(paragraph.content).flatMap(autoBoldPatterns))
    .filter((runs) => runs.length > 0)
    .slice(0, MAX_ROWS);
}

export function buildMarketReportCard(
  answer: NewsfeedInsightsQuery | undefined,
): NewsfeedCardModel<'market_report'> | undefined {
  const result = answer?.insightsArea;
  const area = result?.__typename === 'InsightsArea' ? result.localArea : undefined;
  const takeaways = area?.insights?.keyTakeaways;
  if (!area || !takeaways?.publishedDate) return undefined;

  return {
    type: 'market_report',
    publishDate: takeaways.publishedDate,
    areaName: area.name || area.officialName || '',
    insights: parseInsightRows(takeaways.body?.content),
  };
}
