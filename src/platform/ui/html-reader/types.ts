/** Hears of a document from start to end. Every opened tag is closed, and tag names are in lower case. */
export type HtmlListener = {
  onOpen?: (tag: string, href: string | undefined) => void;
  onClose?: (tag: string) => void;
  /** Character references are decoded. One stretch of text may arrive in several calls. */
  onText: (text: string) => void;
};

/** Only reads: nothing in the text is run or fetched. */
export type ReadHtml = (html: string, listener: HtmlListener) => void;
