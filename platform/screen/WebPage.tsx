import { useRef, type ReactNode } from "react";
import { StyleSheet } from "react-native";
import { WebView } from "react-native-webview";

import { platformName } from "../device/platformName";
import { isWebAddress } from "../links/linkSchemes";
import { mayLoad } from "./mayLoad";

export interface WebPageProps {
  /** Any address but that of a page leaves it empty. */
  url: string;
  /** The page is at an address now, its first one included: once for each. */
  onAddress?: (url: string) => void;
}

/**
 * A page of the web, with the links in it. On iPhones it keeps nothing: what a page stores there, a login too, is out of
 * the reach of `clearCookies` and would outlive the reader's logout.
 */
export function WebPage({ url, onAddress }: WebPageProps): ReactNode {
  const address = useRef("");
  if (!isWebAddress(url)) return null;

  const arrive = (next: { url: string }) => {
    if (next.url === address.current) return;
    address.current = next.url;
    onAddress?.(next.url);
  };

  return (
    <WebView
      source={{ uri: url }}
      originWhitelist={["*"]}
      incognito={platformName === "ios"}
      onShouldStartLoadWithRequest={mayLoad}
      onNavigationStateChange={arrive}
      androidLayerType="software"
      overScrollMode="never"
      style={styles.page}
    />
  );
}

// Fully opaque, some Android phones crash when its screen leaves.
const styles = StyleSheet.create({ page: { flex: 1, opacity: 0.99 } });
