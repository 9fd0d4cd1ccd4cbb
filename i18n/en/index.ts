import { account } from "./account";
import { app } from "./app";
import { auth } from "./auth";
import { bottomTab } from "./bottomTab";
import { comments } from "./comments";
import { common } from "./common";
import { controls } from "./controls";
import { embeds } from "./embeds";
import { emptystate } from "./emptystate";
import { frontPage } from "./frontPage";
import { header } from "./header";
import { homePage } from "./homePage";
import { locked } from "./locked";
import { menu } from "./menu";
import { messages } from "./messages";
import { onboarding } from "./onboarding";
import { player } from "./player";
import { podcast } from "./podcast";
import { saved } from "./saved";
import { search } from "./search";
import { settings } from "./settings";
import { story } from "./story";
import { subscribe } from "./subscribe";
import { subscriptionfaq } from "./subscriptionfaq";
import { textinput } from "./textinput";

export const en = {
  account,
  app,
  frontPage,
  homePage,
  comments,
  common,
  controls,
  locked,
  menu,
  bottomTab,
  header,
  player,
  podcast,
  saved,
  settings,
  auth,
  story,
  subscribe,
  messages,
  onboarding,
  embeds,
  emptystate,
  subscriptionfaq,
  textinput,
  search,
};
