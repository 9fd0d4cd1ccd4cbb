import { useState } from "react";

import type { WebPageProps } from "../screen/WebPage";
import { createRedirectRequest, type ExternalPageResult } from "./externalPageResult";

interface RedirectPageOptions {
  /** The page of the website that it leads back to. */
  returnTo: string;
  onResult: (result: ExternalPageResult) => void;
}

export interface RedirectPage {
  /** At once, as browsers ask for after a press. */
  open: (url: string) => void;
  close: () => void;
  /** What the screen shows over itself; nothing where the page has a window of its own. */
  webPageProps: WebPageProps | null;
}

export type UseRedirectPage = (options: RedirectPageOptions) => RedirectPage;

const withoutQuery = (url: string) => url.replace(/[?#].*$/, "").replace(/\/$/, "");

/** A page of somebody else's that ends on a page of the website. Phones see it arrive there. */
export const useRedirectPage: UseRedirectPage = ({ returnTo, onResult }) => {
  const [request, setRequest] = useState<ReturnType<typeof createRedirectRequest> | null>(null);
  const end = (result: ExternalPageResult) => {
    setRequest(null);
    onResult(result);
  };
  return {
    open: (url) => setRequest(createRedirectRequest(url, returnTo)),
    close: () => end({ outcome: "closed" }),
    webPageProps: request && {
      url: request.page,
      onUrlChange(reached) {
        if (withoutQuery(reached) !== withoutQuery(returnTo)) return;
        const query = request.parseRedirect(reached);
        // Without the sign that was sent along, it answers something that nobody asked here.
        end(query ? { outcome: "redirected", query } : { outcome: "failed", message: "" });
      },
    },
  };
};
