import { useReaderLevel } from "../../components/text/useReaderLevel";

/** How large this page sets its texts, by the reader's choice. */
export const useLevels = () => ({
  headline: useReaderLevel({ Small: "h4", Regular: "h3", Large: "h1", other: "h3" }),
  text: useReaderLevel({ Small: "h8", Regular: "h7", Large: "h5", other: "h7" }),
  note: useReaderLevel({ Small: "h9", Regular: "h8", Large: "h6", other: "h8" }),
});
