import type { ReactNode } from "react";

import { getLanguageProps } from "../../platform/accessibility/spokenLanguage";
import { isHindi } from "./lineHeight";

const hindi = getLanguageProps("hi");

/** An English voice can't read Devanagari. A Hindi voice reads both, so English needs no sign of its own. */
export const getTextLanguageProps = (words: ReactNode) => (isHindi(words) ? hindi : undefined);
