import { useImperativeHandle, useRef, type ReactNode, type Ref } from "react";
import { StyleSheet } from "react-native";
import { WebView } from "react-native-webview";

import { platformName } from "../device/platformName";
import { isHttpUrl } from "../links/linkSchemes";
import { links } from "../links/links";
import { shouldStartLoad } from "./shouldStartLoad";

/** A page at an address, or one that the app wrote itself. */
export type FrameSource = { uri: string } | { html: string };

export interface FrameHandle {
  /** To the page, which hears it as a message of its window. */
  send(message: object): void;
}

export interface EmbedFrameProps {
  ref?: Ref<FrameHandle>;
  source: FrameSource;
  /** What the screen reader calls it. */
  title: string;
  /** Where pages that the app wrote belong: an address under which nobody keeps anything. */
  origin: string;
  /** The outlet's site: some pages show themselves only to those who say where they are shown. */
  referrer: string;
  /** Runs in the page once it is there. Browsers let nobody into a page at another address. */
  script?: string;
  /** The text that the page hands to `ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  onLoad?: () => void;
  onError?: () => void;
}

/** Something from outside within a screen: a post, a chart, a player. On iPhones it keeps nothing, as `WebPage`. */
export function EmbedFrame({ ref, source, title, origin, referrer, script, ...callbacks }: EmbedFrameProps): ReactNode {
  const view = useRef<WebView<object>>(null);
  useImperativeHandle(ref, () => ({
    send: (message) =>
      view.current?.injectJavaScript(
        `dispatchEvent(new MessageEvent("message", { data: ${JSON.stringify(message)} })); true;`,
      ),
  }));
  if ("uri" in source && !isHttpUrl(source.uri)) return null;

  return (
    <WebView
      ref={view}
      source={
        "uri" in source ? { uri: source.uri, headers: { Referer: referrer } } : { html: source.html, baseUrl: origin }
      }
      originWhitelist={["*"]}
      incognito={platformName === "ios"}
      injectedJavaScript={script}
      onMessage={({ nativeEvent }) => callbacks.onMessage?.(nativeEvent.data)}
      onLoad={callbacks.onLoad}
      onError={callbacks.onError}
      onHttpError={callbacks.onError}
      onShouldStartLoadWithRequest={shouldStartLoad}
      onOpenWindow={({ nativeEvent }) => void links.open(nativeEvent.targetUrl).catch(() => undefined)}
      accessibilityLabel={title}
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      nestedScrollEnabled
      overScrollMode="never"
      style={styles.page}
    />
  );
}

// Fully opaque, some Android phones crash when its screen leaves.
const styles = StyleSheet.create({
  page: { flex: 1, opacity: 0.99, overflow: "hidden", backgroundColor: "transparent" },
});
