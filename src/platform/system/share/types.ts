export type ShareContent = { title: string; url: string };

/** "copied" and "failed" show nothing by themselves, so the caller has to tell the user. */
export type ShareOutcome = 'shared' | 'dismissed' | 'copied' | 'failed';

/** Never rejects. */
export type ShareLink = (content: ShareContent) => Promise<ShareOutcome>;
