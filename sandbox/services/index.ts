import type { Service } from "../server/service";
import { crashReportsService, eventAnalyticsService, productAnalyticsService } from "./analytics";
import { contentService } from "./content";
import { emailMarketingService } from "./emailMarketing";
import { embedFramesService } from "./embedFrames";
import { engagementService } from "./engagement";
import { gatewaysService } from "./gateways";
import { membersService } from "./members";
import { messagingService } from "./messaging";
import { otherSitesService } from "./otherSites";
import { picturesService } from "./pictures";
import { podcastHostingService } from "./podcastHosting";
import { preferencesService } from "./preferences";
import { profileService } from "./profile";
import { searchIndexService } from "./searchIndex";
import { signInService } from "./signIn";
import { storeService } from "./store";
import { studentVerificationService } from "./studentVerification";
import { subscriptionsService } from "./subscriptions";
import { transcriptsService } from "./transcripts";
import { videoPlatformService } from "./videoPlatform";

/** Add new services at the end: the order determines the port of each service (see `FIRST_PORT`). */
export const services: readonly Service[] = [
  contentService,
  membersService,
  profileService,
  subscriptionsService,
  preferencesService,
  picturesService,
  engagementService,
  eventAnalyticsService,
  productAnalyticsService,
  crashReportsService,
  signInService,
  searchIndexService,
  podcastHostingService,
  transcriptsService,
  embedFramesService,
  otherSitesService,
  videoPlatformService,
  emailMarketingService,
  studentVerificationService,
  gatewaysService,
  storeService,
  messagingService,
];
