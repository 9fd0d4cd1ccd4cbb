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
 * Listens to one type of event from the page that embeds the app, such as the sandbox's control panel. For the type
 * "engagement", that page posts `{ engagement: event }`. To send an event at launch, it adds the URL parameter
 * `engagement`, which contains the event as JSON. Returns an unsubscribe function.
 */
export function subscribeToHostPage(eventType: string, listener: (event: unknown) => void) {
  const handleMessage = ({ data, origin }: MessageEvent) => {
    if (origin === window.location.origin && data?.[eventType]) listener(data[eventType]);
  };
  window.addEventListener("message", handleMessage);
  const eventFromUrl = takeParameter(eventType);
  if (eventFromUrl) listener(eventFromUrl);
  return () => window.removeEventListener("message", handleMessage);
}
