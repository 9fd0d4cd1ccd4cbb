import type { WebPageProps } from "./WebPage";
import { isWebAddress } from "../links/linkSchemes";

/** Of a page elsewhere a browser tells no address but the first. The page may not take the app's place. */
export function WebPage({ url, onAddress, onLoadEnd }: WebPageProps) {
  if (!isWebAddress(url)) return null;
  return (
    <iframe
      key={url}
      src={url}
      title={url}
      sandbox="allow-scripts allow-same-origin allow-forms allow-popups"
      onLoad={() => {
        onAddress?.(url);
        onLoadEnd?.();
      }}
      style={{ flex: 1, border: 0 }}
    />
  );
}
