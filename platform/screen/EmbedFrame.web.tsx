import { useEffect, useEffectEvent, useImperativeHandle, useRef } from "react";

import { isHttpUrl } from "../links/linkSchemes";
import type { EmbedFrameProps } from "./EmbedFrame";

/** What a phone's web view gives to the pages in it. */
const channel = `<script>window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, "*") }</script>`;

/** The page there takes what it shows from its own address, which no server gets to see. */
const getFrameUrl = ({ source, origin, script }: Pick<EmbedFrameProps, "source" | "origin" | "script">) => {
  if ("uri" in source) return isHttpUrl(source.uri) ? source.uri : undefined;
  const page = channel + source.html + (script ? `<script>${script}</script>` : "");
  return `${origin}/frame#${encodeURIComponent(page)}`;
};

/** The page may open others, and not take the app's place. */
const rights = "allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox";

/** A frame says that it has loaded also when nobody has answered it. */
const isReached = (url: string) =>
  fetch(url, { mode: "no-cors", method: "HEAD" }).then(
    () => true,
    () => false,
  );

export function EmbedFrame({ ref, source, title, origin, script, ...callbacks }: EmbedFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({ send: (message) => frame.current?.contentWindow?.postMessage(message, origin) }));

  const handleMessage = useEffectEvent((event: MessageEvent) => {
    if (event.source === frame.current?.contentWindow && typeof event.data === "string")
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
      ref={frame}
      src={url}
      title={title}
      sandbox={rights}
      allow="autoplay; fullscreen; encrypted-media; picture-in-picture"
      onLoad={() => void isReached(url).then((isThere) => (isThere ? callbacks.onLoad?.() : callbacks.onError?.()))}
      style={{ flex: 1, border: 0, width: "100%", minHeight: 0, colorScheme: "light" }}
    />
  );
}
