import { useState } from "react";

import type { WebPageProps } from "../screen/WebPage";
import { createRedirectRequest, type ExternalPageResult } from "./externalPageResult";

interface ExternalPageOptions {
  /** URL on our own website to which the external page redirects when the user is done there. */
  redirectUrl: string;
  onResult: (result: ExternalPageResult) => void;
}

/** Opens and closes a page of another service, such as a payment page. */
export interface ExternalPage {
  /** Call this directly in a press handler, before any `await`: browsers block popups that open later. */
  open: (url: string) => void;
  close: () => void;
  /**
   * Props for a `WebPage`, which the screen must render. Null while no page is open, and always in browsers, which open
   * the page in a popup.
   */
  webPageProps: WebPageProps | null;
}

export type UseExternalPage = (options: ExternalPageOptions) => ExternalPage;

/** Removes the query, the fragment and a trailing slash. */
const toComparableUrl = (url: string) => url.replace(/[?#].*$/, "").replace(/\/$/, "");

/** Reads the result of the external page from the URL to which it redirects. */
export const useExternalPage: UseExternalPage = ({ redirectUrl, onResult }) => {
  const [redirectRequest, setRedirectRequest] = useState<ReturnType<typeof createRedirectRequest> | null>(null);
  const finish = (result: ExternalPageResult) => {
    setRedirectRequest(null);
    onResult(result);
  };
  return {
    open: (url) => setRedirectRequest(createRedirectRequest(url, redirectUrl)),
    close: () => finish({ outcome: "closed" }),
    webPageProps: redirectRequest && {
      url: redirectRequest.pageUrl,
      onUrlChange(url) {
        if (toComparableUrl(url) !== toComparableUrl(redirectUrl)) return;
        const query = redirectRequest.parseRedirect(url);
        // A redirect without this request's `state` can't be trusted.
        finish(query ? { outcome: "redirected", query } : { outcome: "failed", message: "" });
      },
    },
  };
};
