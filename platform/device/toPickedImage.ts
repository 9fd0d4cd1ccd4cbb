import type { ImagePickerAsset } from "expo-image-picker";

export interface PickedImage {
  /** The file's URI on phones. In browsers, only the file name. */
  path: string;
  mime: string;
  /** Content of the image in Base64. */
  data: string;
  /** Size of the image file in bytes. */
  size: number;
}

/** First characters of every JPEG in Base64. */
const JPEG_PREFIX = "/9j/";

/** Converts the picker's result to the fields that the upload services expect. */
export function toPickedImage({ uri, file, mimeType, base64 }: Partial<ImagePickerAsset>): PickedImage {
  const data = base64 ?? "";
  const uriOrFileName = file?.name ?? uri ?? "";
  // Phones convert every image to JPEG, but may keep its old file extension.
  const isJpeg = data.startsWith(JPEG_PREFIX);
  const hasWrongExtension = isJpeg && !/\.jpe?g$/i.test(uriOrFileName);
  return {
    path: hasWrongExtension ? uriOrFileName.replace(/(\.\w*)?$/, ".jpg") : uriOrFileName,
    mime: isJpeg ? "image/jpeg" : (mimeType ?? "image/png"),
    data,
    size: (data.length / 4) * 3 - (/=*$/.exec(data)?.[0].length ?? 0),
  };
}
