const videoUrlPattern =
  /^(?:https?:)?\/\/(?:[\w-]+\.)?(?:youtu\.be\/|youtube(?:-nocookie)?\.com\/(?:embed\/|shorts\/|live\/|v\/|watch\?(?:[^#]*&)?v=))([\w-]{6,})(?=[/?&#]|$)/i;

/** Returns the video id of a YouTube URL: a watch page, a short link or an embed. */
export const getVideoId = (url: string | null | undefined) => videoUrlPattern.exec(url?.trim() ?? "")?.[1] ?? null;
