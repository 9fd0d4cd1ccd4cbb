import { randomUUID } from "node:crypto";

import type { SandboxState } from "../../sandboxState";
import { toText } from "../../server/service";
import { ApiError } from "./profileRoutes";

/** Saves a Base64-encoded image and returns its URL. `type` is a file extension or a MIME type. */
export function saveUploadedImage({ uploads, settings }: SandboxState, image: unknown, type: unknown) {
  const bytes = Buffer.from(toText(image).replace(/^data:[^,]*,/, ""), "base64");
  const extension = /^(?:image\/)?(jpe?g|png|webp|gif|heic)$/i.exec(toText(type))?.[1]?.toLowerCase();
  if (!bytes.length || !extension) throw new ApiError("A picture and its type are needed");
  const key = `readers/${randomUUID()}.${extension}`;
  uploads.set(key, { mimeType: `image/${extension === "jpg" ? "jpeg" : extension}`, bytes });
  return `${settings.S3_BASE_URL}${key}`;
}
