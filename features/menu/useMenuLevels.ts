import { useReaderLevel } from "../../theme/useReaderLevel";

/** How large the menu sets its texts, by the reader's choice. */
export const useMenuLevels = () => ({
  greeting: useReaderLevel({ Small: "h8", Regular: "h6", Large: "h4", other: "h4" }),
  account: useReaderLevel({ Small: "h9", Regular: "h7", Large: "h5", other: "h6" }),
  entry: useReaderLevel({ Small: "h9", Regular: "h7", Large: "h5", other: "h5" }),
});
