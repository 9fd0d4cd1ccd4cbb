import { useReaderLevel } from "../../../components/text/useReaderLevel";

/** How large the pages of the login set their texts, by the reader's choice. */
export const useFormLevels = () => ({
  text: useReaderLevel({ Small: "h8", Regular: "h7", Large: "h5", other: "h7" }),
  note: useReaderLevel({ Small: "h9", Regular: "h8", Large: "h6", other: "h8" }),
});
