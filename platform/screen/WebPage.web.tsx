import { isHttpUrl } from "../links/linkSchemes";
import type { WebPageProps } from "./WebPage";

/** Browsers hide where a page in an iframe navigates, so `onUrlChange` only gets the first URL. */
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
