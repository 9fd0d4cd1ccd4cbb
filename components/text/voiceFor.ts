import type { ReactNode } from "react";

import { spokenIn } from "../../platform/accessibility/spokenLanguage";
import { isHindi } from "./lineHeight";

const hindi = spokenIn("hi");

/** An English voice can't read Devanagari. A Hindi voice reads both, so English needs no sign of its own. */
export const voiceFor = (words: ReactNode) => (isHindi(words) ? hindi : undefined);
