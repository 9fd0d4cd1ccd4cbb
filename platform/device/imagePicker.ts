import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } from "expo-image-picker";

import { files } from "../storage/files";
import { pickedImage, type PickedImage } from "./pickedImage";
import { platformName } from "./platformName";

/**
 * Milliseconds that the picker of iPhones needs to slide away, after it has answered. A layer of the app that closes
 * meanwhile would stay there unseen, and take every touch.
 */
const LEAVING = platformName === "ios" ? 600 : 0;

export type ImageSource = "camera" | "gallery";

export type PickedAnswer =
  | { outcome: "picked"; image: PickedImage }
  /** The reader has not allowed the app to use the camera. */
  | { outcome: "refused" }
  | { outcome: "cancelled" | "failed" };

/** One picture of the reader's. Phones let them crop it; a browser takes the file as it is. */
export async function pickImage(source: ImageSource): Promise<PickedAnswer> {
  try {
    if (source === "camera" && !(await requestCameraPermissionsAsync()).granted) return { outcome: "refused" };
    const launch = source === "camera" ? launchCameraAsync : launchImageLibraryAsync;
    const { assets } = await launch({ mediaTypes: ["images"], allowsEditing: true, base64: true });
    const asset = assets?.[0];
    if (!asset) return { outcome: "cancelled" };
    files.dropCopy(asset.uri);
    await new Promise((resolve) => setTimeout(resolve, LEAVING));
    return { outcome: "picked", image: pickedImage(asset) };
  } catch {
    return { outcome: "failed" };
  }
}
