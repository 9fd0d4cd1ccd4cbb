import { en } from "../en";
import { account } from "./account";
import { app } from "./app";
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
import { textinput } from "./textinput";

/**
 * Terms that all Hindi texts use: सब्सक्रिप्शन, सब्सक्राइबर, खबर (story), प्लेलिस्ट (queue), शो, एपिसोड, न्यूज़लेटर,
 * श्रेणी (section), योगदान (contribution), गिफ्ट, पेवॉल, विज्ञापनदाता. Address users as आप, write यहां
 * instead of यहाँ, and end sentences with ।
 *
 * Login, onboarding and the subscription FAQ aren't translated.
 */
export const hi = {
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
  auth: en.auth,
  story,
  subscribe,
  messages,
  newsletters,
  nudges,
  onboarding: { ...en.onboarding, title1: "Reader funded" },
  profile,
  embeds,
  emptystate,
  subscriptionfaq: en.subscriptionfaq,
  textinput,
  search,
};
