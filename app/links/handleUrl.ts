import { overlays } from "../../components/overlay/overlays";
import { navigate } from "../../data/rootNavigation";
import { changeDashboard } from "../../data/store/dashboardState";
import { getLinkDestination, type Destination } from "./getLinkDestination";

/** How long Home has to itself once it is reached. */
const HOME_READY_DELAY_MS = 3000;

let isMounted = false;
let pendingNavigation: Destination | null = null;
let homeReadyTimer: ReturnType<typeof setTimeout> | undefined;

function navigateToRoute({ name, params, isPush }: Destination) {
  overlays.dismissAll();
  navigate(name, params, isPush);
}
const setIsRedirect = (isRedirect: boolean) => changeDashboard((dashboard) => ({ ...dashboard, isRedirect }));

function handleHomeReady() {
  isMounted = true;
  const destination = pendingNavigation;
  if (!destination) return;
  pendingNavigation = null;
  navigateToRoute(destination);
  setIsRedirect(false);
}

/**
 * Opens what a link or a message names. Until the reader has reached Home it waits, the newest alone: the splash and
 * the login put their own screens in place of whatever is open.
 */
export function openWhenHomeReady(destination: Destination) {
  if (isMounted) return navigateToRoute(destination);
  pendingNavigation = destination;
  setIsRedirect(true);
}

export function handleUrl(url: string) {
  const destination = getLinkDestination(url);
  if (destination) openWhenHomeReady(destination);
}

/** Home is there, be it under a story that the reader is brought back to. */
export function handleHomeOpened() {
  if (pendingNavigation) handleHomeReady();
  else homeReadyTimer = setTimeout(handleHomeReady, HOME_READY_DELAY_MS);
}

/** The root has closed. */
export function resetPendingLink() {
  clearTimeout(homeReadyTimer);
  isMounted = false;
  pendingNavigation = null;
}
