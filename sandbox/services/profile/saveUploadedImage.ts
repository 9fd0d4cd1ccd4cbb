import { randomUUID } from "node:crypto";

import type { SandboxState } from "../../sandboxState";
import { toText } from "../../server/service";
import { ApiError } from "./profileRoutes";

/** Keeps a picture that a reader sent in Base64, and gives its address. */
export function saveUploadedImage({ uploads, settings }: SandboxState, image: unknown, type: unknown) {
  const bytes = Buffer.from(toText(image).replace(/^data:[^,]*,/, ""), "base64");
  const kind = /^(?:image\/)?(jpe?g|png|webp|gif|heic)$/i.exec(toText(type))?.[1]?.toLowerCase();
  if (!bytes.length || !kind) throw new ApiError("A picture and its type are needed");
  const key = `readers/${randomUUID()}.${kind}`;
  uploads.set(key, { type: `image/${kind === "jpg" ? "jpeg" : kind}`, bytes });
  return `${settings.S3_BASE_URL}${key}`;
}
