import { overlays } from "../../components/overlay/overlays";
import { navigate } from "../../data/rootNavigation";
import { changeDashboard } from "../../data/store/dashboardState";
import { getLinkDestination, type Destination } from "./getLinkDestination";

/** Links that arrive within this time after Home has opened wait until it is over. */
const HOME_READY_DELAY_MS = 3000;

let isHomeReady = false;
let pendingNavigation: Destination | null = null;
let homeReadyTimer: ReturnType<typeof setTimeout> | undefined;

function openDestination({ name, params, shouldPush }: Destination) {
  overlays.dismissAll();
  navigate(name, params, shouldPush);
}
const setIsRedirect = (isRedirect: boolean) => changeDashboard((dashboard) => ({ ...dashboard, isRedirect }));

function handleHomeReady() {
  isHomeReady = true;
  const destination = pendingNavigation;
  if (!destination) return;
  pendingNavigation = null;
  openDestination(destination);
  setIsRedirect(false);
}

/**
 * Opens the destination of a link or push notification. Before Home has opened, only the latest destination is kept,
 * since splash and login reset the navigation state.
 */
export function openWhenHomeReady(destination: Destination) {
  if (isHomeReady) return openDestination(destination);
  pendingNavigation = destination;
  setIsRedirect(true);
}

export function handleUrl(url: string) {
  const destination = getLinkDestination(url);
  if (destination) openWhenHomeReady(destination);
}

/** Call when Home has mounted, even below a restored story. */
export function handleHomeOpened() {
  if (pendingNavigation) handleHomeReady();
  else homeReadyTimer = setTimeout(handleHomeReady, HOME_READY_DELAY_MS);
}

export function resetPendingLink() {
  clearTimeout(homeReadyTimer);
  isHomeReady = false;
  pendingNavigation = null;
}
