import { mergeModules, type Service } from "../../server/service";
import { commentsModule } from "./comments";
import { followsModule } from "./follows";
import { giftsModule } from "./gifts";
import { libraryModule } from "./library";
import { newslettersModule } from "./newsletters";
import { podcastListeningModule } from "./podcastListening";
import { podcastsModule } from "./podcasts";
import { reportsModule } from "./reports";
import { shopModule } from "./shop";
import { subscriptionsModule } from "./subscriptions";
import { summaryModule } from "./summary";
import { usersModule } from "./users";

/**
 * The profile backend. It stores what users save, post, follow and order, and provides the podcast catalogue. Logins
 * and email addresses belong to `membersService`.
 */
export const profileService: Service = {
  name: "profile",
  createSettings: (origin) => ({ AX_BASE_URL: origin }),
  ...mergeModules([
    usersModule,
    libraryModule,
    commentsModule,
    podcastsModule,
    podcastListeningModule,
    followsModule,
    giftsModule,
    newslettersModule,
    subscriptionsModule,
    shopModule,
    summaryModule,
    reportsModule,
  ]),
};
