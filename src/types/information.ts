/** One paragraph of an answer on the information page. */
// biome-ignore lint/suspicious/noExplicitAny: the box below a paragraph may need more of the caller's fields
export type InformationEntry = { id: number | string; description: string; [field: string]: any };

/** A question on the information page, with its answer. */
export type InformationItem = {
  id?: number | string;
  title?: string;
  /** The whole answer, or its paragraphs. */
  description?: string | InformationEntry[];
  // biome-ignore lint/suspicious/noExplicitAny: a caller may draw its own records on the page
  [field: string]: any;
};
