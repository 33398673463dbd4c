import { isRecord } from '@/utils/json';
import { compact } from '@/utils/list';
import { logger } from '@/utils/logger';

type ContentError = { kind: string; subjectId: string };

const UNRESOLVABLE = 'notResolvable';

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

function parseError(item: unknown): ContentError | undefined {
  if (!isRecord(item) || !isRecord(item.sys) || item.sys.type !== 'error' || !('id' in item.sys)) {
    return undefined;
  }
  return { kind: textOf(item.sys.id), subjectId: isRecord(item.details) ? textOf(item.details.id) : '' };
}

/** The errors that spoil an answer. A link to something unpublished does not, and is only logged. */
export function parseContentfulErrors(items: readonly unknown[] | undefined): string[] {
  const errors = compact(items?.map(parseError));

  const unresolvableLinks = errors.filter(({ kind }) => kind === UNRESOLVABLE).map((link) => link.subjectId);
  if (unresolvableLinks.length > 0) logger.info('Entry had unresolved links', { unresolvableLinks });

  return errors
    .filter(({ kind }) => kind !== UNRESOLVABLE)
    .map(({ kind, subjectId }) => `${kind}: ${subjectId}`);
}
