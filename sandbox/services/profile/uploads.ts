/*
 * Checks a picture and its kind before storing anything, then files the bytes in `uploads` under a
 * random key that also ends the returned URL.
 */
import { randomUUID } from "node:crypto";

import { text } from "../../server/service";
import type { World } from "../../world";
import { Refusal } from "./answers";

/** Keeps a picture that a reader sent in Base64, and gives its address. */
export function keepPicture({ uploads, settings }: World, image: unknown, type: unknown) {
  const bytes = Buffer.from(text(image).replace(/^data:[^,]*,/, ""), "base64");
  // Both "JPG" and "image/jpg" give "jpg", which is then stored as `image/jpeg`.
  const kind = /^(?:image\/)?(jpe?g|png|webp|gif|heic)$/i.exec(text(type))?.[1]?.toLowerCase();
  if (!bytes.length || !kind) throw new Refusal("A picture and its type are needed");
  const key = `readers/${randomUUID()}.${kind}`;
  uploads.set(key, { type: `image/${kind === "jpg" ? "jpeg" : kind}`, bytes });
  return `${settings.S3_BASE_URL}${key}`;
}
