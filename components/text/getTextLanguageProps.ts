import type { ReactNode } from "react";

import { getLanguageProps } from "../../platform/accessibility/spokenLanguage";
import { isHindi } from "./lineHeight";

const hindiProps = getLanguageProps("hi");

/**
 * Marks Hindi text for screen readers, because an English voice can't read Devanagari. A Hindi voice reads both, so
 * English text needs no mark.
 */
export const getTextLanguageProps = (text: ReactNode) => (isHindi(text) ? hindiProps : undefined);
