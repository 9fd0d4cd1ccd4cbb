import { isHttpUrl } from "../links/linkSchemes";
import type { WebPageProps } from "./WebPage";

/** Only calls `onUrlChange` with the first URL, because browsers don't reveal where the user navigates in an iframe. */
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
