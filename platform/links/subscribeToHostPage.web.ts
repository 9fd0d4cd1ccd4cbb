/**
 * Returns a JSON parameter from the page's URL, and removes it from the URL, so that a reload doesn't deliver it again.
 */
function takeParameter(name: string): unknown {
  const url = new URL(window.location.href);
  const json = url.searchParams.get(name);
  if (!json) return undefined;
  url.searchParams.delete(name);
  window.history.replaceState(window.history.state, "", url);
  try {
    return JSON.parse(json);
  } catch {
    return undefined;
  }
}

/**
 * Calls the listener with the JSON value of the URL parameter `name`, and with the field `name` of each message from
 * the page that embeds the app. Returns an unsubscribe function.
 */
export function subscribeToHostPage(name: string, listener: (value: unknown) => void) {
  const handleMessage = ({ data, origin }: MessageEvent) => {
    if (origin === window.location.origin && data?.[name]) listener(data[name]);
  };
  window.addEventListener("message", handleMessage);
  const initialValue = takeParameter(name);
  if (initialValue) listener(initialValue);
  return () => window.removeEventListener("message", handleMessage);
}
