import type { NavigationProp } from "@react-navigation/native";

import { isUnsafeLink } from "../../platform/links/linkSchemes";
import { links } from "../../platform/links/links";
import { AMP_STORY_URL } from "../config/settings";
import { deepLinkingBaseUrls } from "../config/webLinks";
import type { RouteParams } from "../records/routes";

interface OpenUrlOptions {
  url?: string | null;
  /** Navigation of the screen that contains the link. */
  navigation?: Pick<NavigationProp<RouteParams>, "navigate"> | null;
  /** True to open web pages in the app's own web view ("custom WV"), false to open them in the browser. */
  isOpenInCustomWV?: boolean;
}

/** Decodes links, which may be encoded twice. */
function decodeTwice(url: string) {
  let text = url;
  try {
    text = decodeURIComponent(text);
    text = decodeURIComponent(text);
  } catch {
    // The text contains a literal "%".
  }
  return text;
}

const getAmpStorySlug = (url: string) => (AMP_STORY_URL && decodeTwice(url).split(AMP_STORY_URL)[1]) || null;

const isKestoriaLink = (url: string) => deepLinkingBaseUrls.some((baseUrl) => baseUrl && url.includes(baseUrl));

/** Returns true for URLs such as "mailto:", which a web view can't open. */
const isForAnotherApp = (url: string) => /^(?!https?:)[a-z][a-z\d+.-]*:/i.test(url);

/** Opens a link in the app if `isOpenInCustomWV` is set, otherwise in the browser or another app. */
export async function onOpenUrl({ url, navigation, isOpenInCustomWV = false }: OpenUrlOptions) {
  if (!url || isUnsafeLink(url)) return;
  const canOpen = await links.canOpen(url);
  if (isOpenInCustomWV && navigation && !isForAnotherApp(url)) {
    const storySlug = getAmpStorySlug(url);
    if (storySlug) navigation.navigate("LinkingScreen", { storySlug, webviewURL: url });
    else navigation.navigate("CustomWebview", { url });
  } else if (canOpen && (!isOpenInCustomWV || navigation || isKestoriaLink(url))) {
    await links.open(url);
  }
}
