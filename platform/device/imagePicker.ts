import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from "expo-image-picker";

import { files } from "../storage/files";
import { platformName } from "./platformName";
import { toPickedImage, type PickedImage } from "./toPickedImage";

/**
 * Milliseconds that the picker of iPhones needs to slide away, after it has answered. A layer of the app that closes
 * meanwhile would stay there unseen, and take every touch.
 */
const PICKER_CLOSE_MS = platformName === "ios" ? 600 : 0;

export type ImageSource = "camera" | "gallery";

export type PickerResult =
  | { outcome: "picked"; image: PickedImage }
  /** The reader has not allowed the app to use the camera. */
  | { outcome: "refused" }
  | { outcome: "cancelled" | "failed" };

/** One picture of the reader's. Phones let them crop it; a browser takes the file as it is. */
export async function pickImage(source: ImageSource): Promise<PickerResult> {
  try {
    if (source === "camera" && !(await requestCameraPermissionsAsync()).granted) return { outcome: "refused" };
    const launch = source === "camera" ? launchCameraAsync : launchImageLibraryAsync;
    const { assets } = await launch({ mediaTypes: ["images"], allowsEditing: true, base64: true });
    const asset = assets?.[0];
    if (!asset) return { outcome: "cancelled" };
    files.deleteCopy(asset.uri);
    await new Promise((resolve) => setTimeout(resolve, PICKER_CLOSE_MS));
    return { outcome: "picked", image: toPickedImage(asset) };
  } catch {
    return { outcome: "failed" };
  }
}
