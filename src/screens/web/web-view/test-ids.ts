export const testIds = { webView: 'Web View', webViewHeader: 'Header' } as const;
