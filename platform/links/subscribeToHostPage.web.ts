/** Reads a JSON value from the query of the page's URL. Removes it there, so that a reload doesn't deliver it again. */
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
 * Calls the listener with the value called `name` in the URL's query, and with each one that the embedding page sends
 * in a message. Returns an unsubscribe function.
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
