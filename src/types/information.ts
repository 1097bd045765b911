/** One paragraph of an open card. */
// biome-ignore lint/suspicious/noExplicitAny: the box below a paragraph may need more of the caller's fields
export type InformationEntry = { id: number | string; description: string; [field: string]: any };

/** A question card of the information page. */
export type InformationItem = {
  id?: number | string;
  title?: string;
  /** The whole answer, or its paragraphs. */
  description?: string | InformationEntry[];
  // biome-ignore lint/suspicious/noExplicitAny: a caller may draw its own records on the page
  [field: string]: any;
};
