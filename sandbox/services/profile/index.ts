import { mergeModules, type Service } from "../../server/service";
import { comments } from "./comments";
import { follows } from "./follows";
import { gifts } from "./gifts";
import { library } from "./library";
import { newsletters } from "./newsletters";
import { podcastListening } from "./podcastListening";
import { podcasts } from "./podcasts";
import { reports } from "./reports";
import { shop } from "./shop";
import { subscriptions } from "./subscriptions";
import { summary } from "./summary";
import { users } from "./users";

/**
 * The profile backend. It stores what users save, post, follow and order, and provides the podcast catalogue. Logins
 * and email addresses belong to the service `members`.
 */
export const profile: Service = {
  name: "profile",
  createSettings: (origin) => ({ AX_BASE_URL: origin }),
  ...mergeModules([
    users,
    library,
    comments,
    podcasts,
    podcastListening,
    follows,
    gifts,
    newsletters,
    subscriptions,
    shop,
    summary,
    reports,
  ]),
};
