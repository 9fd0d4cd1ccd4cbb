import { isHttpUrl } from "../links/linkSchemes";
import type { WebPageProps } from "./WebPage";

/** Of a page elsewhere a browser tells no address but the first. The page may not take the app's place. */
export function WebPage({ url, onUrlChange, onLoadEnd }: WebPageProps) {
  if (!isHttpUrl(url)) return null;
  return (
    <iframe
      key={url}
      src={url}
      title={url}
      sandbox="allow-scripts allow-same-origin allow-forms allow-popups"
      onLoad={() => {
        onUrlChange?.(url);
        onLoadEnd?.();
      }}
      style={{ flex: 1, border: 0 }}
    />
  );
}
