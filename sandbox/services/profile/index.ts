import type { Service } from "../../server/service";
import { followRoutes } from "./follows";
import { giftRoutes } from "./gifts";
import { letterRoutes } from "./letters";
import { storyRoutes } from "./stories";
import { userRoutes, Users } from "./users";

/** What the outlet keeps of each reader beyond the member record. */
export const profile: Service = {
  name: "profile",
  settings: (origin) => ({ AX_BASE_URL: origin }),
  open: (world) => {
    const users = new Users();
    return {
      ...userRoutes(world, users),
      ...storyRoutes(world),
      ...followRoutes(world),
      ...letterRoutes(world),
      ...giftRoutes(world, users),
    };
  },
};
