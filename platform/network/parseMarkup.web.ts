import type * as native from "./parseMarkup";

export const parseMarkup = ((markup) =>
  new DOMParser().parseFromString(markup, "text/html")) satisfies typeof native.parseMarkup;
