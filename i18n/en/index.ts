import { account } from "./account";
import { app } from "./app";
import { auth } from "./auth";
import { bottomTab } from "./bottomTab";
import { campaigns } from "./campaigns";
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
import { newsletters } from "./newsletters";
import { nudges } from "./nudges";
import { onboarding } from "./onboarding";
import { player } from "./player";
import { podcast } from "./podcast";
import { profile } from "./profile";
import { purchase } from "./purchase";
import { reader } from "./reader";
import { saved } from "./saved";
import { search } from "./search";
import { settings } from "./settings";
import { shop } from "./shop";
import { story } from "./story";
import { subscribe } from "./subscribe";
import { subscriptionfaq } from "./subscriptionfaq";
import { textinput } from "./textinput";

export const en = {
  account,
  app,
  frontPage,
  homePage,
  campaigns,
  comments,
  common,
  controls,
  locked,
  menu,
  bottomTab,
  header,
  player,
  podcast,
  reader,
  purchase,
  saved,
  settings,
  shop,
  auth,
  story,
  subscribe,
  messages,
  newsletters,
  nudges,
  onboarding,
  profile,
  embeds,
  emptystate,
  subscriptionfaq,
  textinput,
  search,
};
