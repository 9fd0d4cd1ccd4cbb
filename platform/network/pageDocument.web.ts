import type * as phone from "./pageDocument";

export const pageDocument = ((markup) =>
  new DOMParser().parseFromString(markup, "text/html")) satisfies typeof phone.pageDocument;
