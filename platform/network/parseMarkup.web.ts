import type * as phone from "./parseMarkup";

export const parseMarkup = ((markup) =>
  new DOMParser().parseFromString(markup, "text/html")) satisfies typeof phone.parseMarkup;
