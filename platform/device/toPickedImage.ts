import type { ImagePickerAsset } from "expo-image-picker";

export interface PickedImage {
  /** Ends in the file's name. */
  path: string;
  mime: string;
  /** Base64. */
  data: string;
  /** Of what `data` holds, in bytes. */
  size: number;
}

/** How Base64 begins for a JPEG. */
const JPEG = "/9j/";

/** What was picked, as services take it. */
export function toPickedImage({ uri, file, mimeType, base64 }: Partial<ImagePickerAsset>): PickedImage {
  const data = base64 ?? "";
  const path = file?.name ?? uri ?? "";
  // iPhones hand over every picture as a JPEG, and name it as it was.
  const isRenamed = data.startsWith(JPEG) && !/\.jpe?g$/i.test(path);
  return {
    path: isRenamed ? path.replace(/(\.\w*)?$/, ".jpg") : path,
    mime: data.startsWith(JPEG) ? "image/jpeg" : (mimeType ?? "image/png"),
    data,
    size: (data.length / 4) * 3 - (/=*$/.exec(data)?.[0].length ?? 0),
  };
}
