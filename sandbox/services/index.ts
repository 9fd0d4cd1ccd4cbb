import type { Service } from "../server/service";
import { crashReports, eventAnalytics, productAnalytics } from "./analytics";
import { content } from "./content";
import { engagement } from "./engagement";
import { members } from "./members";
import { pictures } from "./pictures";
import { preferences } from "./preferences";
import { profile } from "./profile";
import { signIn } from "./signIn";
import { subscriptions } from "./subscriptions";

/** The place in this list is the service's port after the page's own, so a new one goes to the end. */
export const services: readonly Service[] = [
  content,
  members,
  profile,
  subscriptions,
  preferences,
  pictures,
  engagement,
  eventAnalytics,
  productAnalytics,
  crashReports,
  signIn,
];
