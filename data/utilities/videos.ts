const address =
  /^(?:https?:)?\/\/(?:[\w-]+\.)?(?:youtu\.be\/|youtube(?:-nocookie)?\.com\/(?:embed\/|shorts\/|live\/|v\/|watch\?(?:[^#]*&)?v=))([\w-]{6,})(?=[/?&#]|$)/i;

/** The video that an address on the video platform names: a page to watch it, a short link, a frame. */
export const videoIdOf = (url: string | null | undefined) => address.exec(url?.trim() ?? "")?.[1] ?? null;
