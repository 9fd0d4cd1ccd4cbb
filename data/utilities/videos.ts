const videoUrlPattern =
  /^(?:https?:)?\/\/(?:[\w-]+\.)?(?:youtu\.be\/|youtube(?:-nocookie)?\.com\/(?:embed\/|shorts\/|live\/|v\/|watch\?(?:[^#]*&)?v=))([\w-]{6,})(?=[/?&#]|$)/i;

/** The video that an address on the video platform names: a page to watch it, a short link, a frame. */
export const getVideoId = (url: string | null | undefined) => videoUrlPattern.exec(url?.trim() ?? "")?.[1] ?? null;
