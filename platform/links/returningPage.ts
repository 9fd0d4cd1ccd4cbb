import { useState } from "react";

import type { WebPageProps } from "../screen/WebPage";
import { signedPage, type ForeignAnswer } from "./foreignAnswer";

interface ReturningPageOptions {
  /** The page of the website that it leads back to. */
  returnTo: string;
  onAnswer: (answer: ForeignAnswer) => void;
}

export interface ReturningPage {
  /** At once, as browsers ask for after a press. */
  open: (address: string) => void;
  close: () => void;
  /** What the screen shows over itself; nothing where the page has a window of its own. */
  shown: WebPageProps | null;
}

export type UseReturningPage = (options: ReturningPageOptions) => ReturningPage;

const placeOf = (address: string) => address.replace(/[?#].*$/, "").replace(/\/$/, "");

/** A page of somebody else's that ends on a page of the website. Phones see it arrive there. */
export const useReturningPage: UseReturningPage = ({ returnTo, onAnswer }) => {
  const [signed, setSigned] = useState<ReturnType<typeof signedPage> | null>(null);
  const end = (answer: ForeignAnswer) => {
    setSigned(null);
    onAnswer(answer);
  };
  return {
    open: (address) => setSigned(signedPage(address, returnTo)),
    close: () => end({ outcome: "closed" }),
    shown: signed && {
      url: signed.page,
      onAddress(reached) {
        if (placeOf(reached) !== placeOf(returnTo)) return;
        const query = signed.answerIn(reached);
        // Without the sign that was sent along, it answers something that nobody asked here.
        end(query ? { outcome: "answered", query } : { outcome: "failed", message: "" });
      },
    },
  };
};
