import { en } from "../en";
import { bottomTab } from "./bottomTab";
import { common } from "./common";
import { emptystate } from "./emptystate";
import { header } from "./header";
import { homePage } from "./homePage";
import { menu } from "./menu";
import { messages } from "./messages";
import { podcast } from "./podcast";
import { saved } from "./saved";
import { search } from "./search";
import { settings } from "./settings";
import { subscribe } from "./subscribe";
import { textinput } from "./textinput";

/** Login, onboarding and the subscription FAQ speak English to Hindi readers too. */
export const hi = {
  homePage,
  common,
  menu,
  bottomTab,
  header,
  podcast,
  saved,
  settings,
  auth: en.auth,
  subscribe,
  messages,
  onboarding: { ...en.onboarding, title1: "Reader funded" },
  emptystate,
  subscriptionfaq: en.subscriptionfaq,
  textinput,
  search,
};
