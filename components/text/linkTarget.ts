import type { RouteName, RouteParams } from "../../data/records/routes";
import { reportProblem } from "../../data/reportProblem";
import { navigate } from "../../data/rootNavigation";
import { onOpenUrl } from "../../data/utilities/onOpenUrl";
import { links } from "../../platform/links/links";

/** Screen or URL that a link opens. */
export type LinkTarget =
  | { [Name in RouteName]: { route: Name; params?: RouteParams[Name] } }[RouteName]
  /** Set `skipsCheck` to open the URL without calling `canOpenURL`, which wrongly returns false on some phones. */
  | { url: string; skipsCheck?: boolean };

export const toMailLink = (email: string): LinkTarget => ({ url: `mailto:${email}` });

export function openLinkTarget(target: LinkTarget) {
  if ("route" in target) navigate(target.route, target.params);
  else (target.skipsCheck ? links.open(target.url) : onOpenUrl(target)).catch(reportProblem);
}
