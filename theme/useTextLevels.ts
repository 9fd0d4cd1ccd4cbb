import { useReaderLevel } from "./useReaderLevel";

/** How large an ordinary page sets its texts, by the reader's choice. */
export const useTextLevels = () => ({
  headline: useReaderLevel({ Small: "h4", Regular: "h3", Large: "h1" }),
  title: useReaderLevel({ Small: "h6", Regular: "h5", Large: "h3" }),
  text: useReaderLevel({ Small: "h8", Regular: "h7", Large: "h5" }),
  note: useReaderLevel({ Small: "h9", Regular: "h8", Large: "h6" }),
});
