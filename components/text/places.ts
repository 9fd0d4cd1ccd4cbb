import { navigate } from "../../data/navigationHandle";
import type { RouteName, RouteParams } from "../../data/records/routes";
import { reportProblem } from "../../data/reportProblem";
import { onOpenUrl } from "../../data/utilities/onOpenUrl";
import { links } from "../../platform/links/links";

/** Where words of a fixed text lead: to a screen, or out of the app. */
export type Place =
  | { [Name in RouteName]: { route: Name; params?: RouteParams[Name] } }[RouteName]
  /** `isTriedAnyway` for a page that some phones deny to know. */
  | { url: string; isTriedAnyway?: boolean };

export const mailTo = (address: string): Place => ({ url: `mailto:${address}` });

export function follow(place: Place) {
  if ("route" in place) navigate(place.route, place.params);
  else (place.isTriedAnyway ? links.open(place.url) : onOpenUrl(place)).catch(reportProblem);
}
