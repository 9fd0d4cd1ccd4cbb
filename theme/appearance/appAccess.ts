import type { ContextType } from "react";

import type { AppAccessContext } from "../../data/contexts";
import type { AppAppearance } from "../../data/records/appearance";

/** The root's settings record with its setters, or what an operation needs of them. */
export type AppAccess = ContextType<typeof AppAccessContext>;

/** A change leaves the other settings as they are by then, whatever else is being read or changed. */
export const mergeAppearance = ({ setAppAccessSettings }: AppAccess, fields: AppAppearance) =>
  setAppAccessSettings?.((settings) => ({ ...settings, appAppearance: { ...settings.appAppearance, ...fields } }));
