import { useState } from "react";

import type { WebPageProps } from "../screen/WebPage";
import { createRedirectRequest, type ExternalPageResult } from "./externalPageResult";

interface RedirectPageOptions {
  /** URL on our own website to which the external page redirects at the end. */
  redirectUrl: string;
  onResult: (result: ExternalPageResult) => void;
}

/** Opens and closes an external page that redirects to our own website at the end. */
export interface RedirectPage {
  /** Call this directly in a press handler, before any `await`: browsers block popups that open later. */
  open: (url: string) => void;
  close: () => void;
  /**
   * Props for a `WebPage`, which the screen must render. Null while no page is open, and always in browsers, which open
   * the page in a popup.
   */
  webPageProps: WebPageProps | null;
}

export type UseRedirectPage = (options: RedirectPageOptions) => RedirectPage;

const removeQuery = (url: string) => url.replace(/[?#].*$/, "").replace(/\/$/, "");

/** Opens an external page and reads its result from the URL to which it redirects. */
export const useRedirectPage: UseRedirectPage = ({ redirectUrl, onResult }) => {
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
        if (removeQuery(url) !== removeQuery(redirectUrl)) return;
        const query = redirectRequest.parseRedirect(url);
        // A redirect without this request's `state` can't be trusted.
        finish(query ? { outcome: "redirected", query } : { outcome: "failed", message: "" });
      },
    },
  };
};
