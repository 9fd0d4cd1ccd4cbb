import { useEffect, useEffectEvent, useImperativeHandle, useRef } from "react";

import { isHttpUrl } from "../links/linkSchemes";
import type { EmbedFrameProps } from "./EmbedFrame";

/** Defines `ReactNativeWebView`, which native web views add to their pages. */
const bridgeScript = `<script>window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, "*") }</script>`;

/** The page at `/frame` renders the HTML in its URL's fragment, which browsers don't send to the server. */
const getFrameUrl = ({ source, origin, script }: Pick<EmbedFrameProps, "source" | "origin" | "script">) => {
  if ("uri" in source) return isHttpUrl(source.uri) ? source.uri : undefined;
  const pageHtml = bridgeScript + source.html + (script ? `<script>${script}</script>` : "");
  return `${origin}/frame#${encodeURIComponent(pageHtml)}`;
};

/** The page may open popups, but not navigate the app's own window. */
const sandboxPermissions = "allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox";

/** Checks whether the page's server can be reached. An iframe also fires `load` when the page fails to load. */
const canReach = (url: string) =>
  fetch(url, { mode: "no-cors", method: "HEAD" }).then(
    () => true,
    () => false,
  );

export function EmbedFrame({ ref, source, title, origin, script, ...callbacks }: EmbedFrameProps) {
  const frameRef = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    postMessage: (message) => frameRef.current?.contentWindow?.postMessage(message, origin),
  }));

  const handleMessage = useEffectEvent((event: MessageEvent) => {
    if (event.source === frameRef.current?.contentWindow && typeof event.data === "string")
      callbacks.onMessage?.(event.data);
  });
  useEffect(() => {
    addEventListener("message", handleMessage);
    return () => removeEventListener("message", handleMessage);
  }, []);

  const url = getFrameUrl({ source, origin, script });
  if (!url) return null;
  return (
    <iframe
      ref={frameRef}
      src={url}
      title={title}
      sandbox={sandboxPermissions}
      allow="autoplay; fullscreen; encrypted-media; picture-in-picture"
      onLoad={() =>
        void canReach(url).then((isReachable) => (isReachable ? callbacks.onLoad?.() : callbacks.onError?.()))
      }
      style={{ flex: 1, border: 0, width: "100%", minHeight: 0, colorScheme: "light" }}
    />
  );
}
