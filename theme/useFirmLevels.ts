import { useReaderLevel } from "./useReaderLevel";

/** How large questions and forms set their texts: they grow for a reader who wants that, and never shrink. */
export const useFirmLevels = () => ({
  title: useReaderLevel({ Small: "h6", Regular: "h6", Large: "h4" }),
  text: useReaderLevel({ Small: "h8", Regular: "h8", Large: "h6" }),
});
