import { useRef, type ReactNode } from "react";
import { StyleSheet } from "react-native";
import { WebView } from "react-native-webview";

import { platformName } from "../device/platformName";
import { isHttpUrl } from "../links/linkSchemes";
import { shouldStartLoad } from "./shouldStartLoad";

export interface WebPageProps {
  /** Any address but that of a page leaves it empty. */
  url: string;
  /** The page is at an address now, its first one included: once for each. */
  onUrlChange?: (url: string) => void;
  /** Nothing more of it comes, for good or ill. */
  onLoadEnd?: () => void;
}

/**
 * A page of the web, with the links in it. On iPhones it keeps nothing: what a page stores there, a login too, is out of
 * the reach of `clearCookies` and would outlive the reader's logout.
 */
export function WebPage({ url, onUrlChange, onLoadEnd }: WebPageProps): ReactNode {
  const currentUrl = useRef("");
  if (!isHttpUrl(url)) return null;

  const handleNavigation = (next: { url: string }) => {
    if (next.url === currentUrl.current) return;
    currentUrl.current = next.url;
    onUrlChange?.(next.url);
  };

  return (
    <WebView
      source={{ uri: url }}
      originWhitelist={["*"]}
      incognito={platformName === "ios"}
      onShouldStartLoadWithRequest={shouldStartLoad}
      onNavigationStateChange={handleNavigation}
      onLoadEnd={onLoadEnd}
      androidLayerType="software"
      overScrollMode="never"
      style={styles.page}
    />
  );
}

// Fully opaque, some Android phones crash when its screen leaves.
const styles = StyleSheet.create({ page: { flex: 1, opacity: 0.99 } });
