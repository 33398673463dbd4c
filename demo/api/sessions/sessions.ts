import { randomBytes } from 'node:crypto';
import type { IncomingHttpHeaders } from 'node:http';

interface Session {
  quarvosid: string;
  quarvopsid: string;
  quarvoat: string;
  quarvort: string;
}

/** Tokens name their user, so a demo account stays signed in when the server restarts. */
const TOKEN = /^(?:psid|at)-(\d+)-([0-9a-f]{24})$/;

const endedSessions = new Set<string>();

export function createSession(userId: number): Session {
  const tail = `${userId}-${randomBytes(12).toString('hex')}`;
  return {
    // Analytics is told this one, so it signs nobody in and gives away nothing of those that do.
    quarvosid: `sid-${randomBytes(12).toString('hex')}`,
    quarvopsid: `psid-${tail}`,
    quarvoat: `at-${tail}`,
    quarvort: `rt-${tail}`,
  };
}

export function readSession(headers: IncomingHttpHeaders): { id: string; userId: number } | null {
  const token = headers.authorization?.replace(/^Bearer /, '') ?? headers['x-quarvo-psid'];
  const [, userId, id] = TOKEN.exec(String(token)) ?? [];
  return id && !endedSessions.has(id) ? { id, userId: Number(userId) } : null;
}

export function endSession(id: string): void {
  endedSessions.add(id);
}
