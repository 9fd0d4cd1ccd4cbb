import { overlays } from "../../components/overlay/layers";
import { navigate } from "../../data/navigationHandle";
import { changeDashboard } from "../../data/store/tree";
import { destinationOf, type Destination } from "./destinationOf";

/** How long Home has to itself once it is reached. */
const REST = 3000;

let isMounted = false;
let pendingNavigation: Destination | null = null;
let settling: ReturnType<typeof setTimeout> | undefined;

function navigateToRoute({ name, params, isPush }: Destination) {
  overlays.giveWay();
  navigate(name, params, isPush);
}
const tellHome = (isRedirect: boolean) => changeDashboard((dashboard) => ({ ...dashboard, isRedirect }));

function settle() {
  isMounted = true;
  const destination = pendingNavigation;
  if (!destination) return;
  pendingNavigation = null;
  navigateToRoute(destination);
  tellHome(false);
}

/**
 * Opens what a link or a message names. Until the reader has reached Home it waits, the newest alone: the splash and
 * the login put their own screens in place of whatever is open.
 */
export function openOnceHome(destination: Destination) {
  if (isMounted) return navigateToRoute(destination);
  pendingNavigation = destination;
  tellHome(true);
}

export function handleUrl(url: string) {
  const destination = destinationOf(url);
  if (destination) openOnceHome(destination);
}

/** Home is there, be it under a story that the reader is brought back to. */
export function reachHome() {
  if (pendingNavigation) settle();
  else settling = setTimeout(settle, REST);
}

/** The root has closed. */
export function leaveHome() {
  clearTimeout(settling);
  isMounted = false;
  pendingNavigation = null;
}
