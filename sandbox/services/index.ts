import type { Service } from "../server/service";
import { crashReports, eventAnalytics, productAnalytics } from "./analytics";
import { content } from "./content";
import { emailMarketing } from "./emailMarketing";
import { embedFrames } from "./embedFrames";
import { engagement } from "./engagement";
import { gateways } from "./gateways";
import { members } from "./members";
import { messaging } from "./messaging";
import { otherSites } from "./otherSites";
import { pictures } from "./pictures";
import { podcastHost } from "./podcastHost";
import { preferences } from "./preferences";
import { profile } from "./profile";
import { searchIndex } from "./searchIndex";
import { signIn } from "./signIn";
import { store } from "./store";
import { students } from "./students";
import { subscriptions } from "./subscriptions";
import { transcripts } from "./transcripts";
import { videoPlatform } from "./videoPlatform";

/** Add new services at the end: the order determines the port of each service (see `FIRST_PORT`). */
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
  searchIndex,
  podcastHost,
  transcripts,
  embedFrames,
  otherSites,
  videoPlatform,
  emailMarketing,
  students,
  gateways,
  store,
  messaging,
];
