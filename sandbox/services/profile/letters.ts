/*
 * Answers requests about newsletters, issue reports and picture uploads. Newsletter choices live
 * in `world.newsletters`, one inner map per email address, and pictures go into `world.uploads`
 * under a generated key. The POST handlers check their input first and throw a `Refusal` before
 * anything is stored.
 */
import { randomUUID } from "node:crypto";

import { fields, text, type Routes } from "../../server/service";
import type { World } from "../../world";
import { forReaders, Refusal } from "./answers";

const states = ["subscribed", "unsubscribed"];

/** Newsletters, what readers report, and the pictures that they send. */
export function letterRoutes(world: World): Routes {
  // Stores a new map straight away. Otherwise the first changes for an address would go into a map
  // that nothing else holds.
  const mine = (email: string) => {
    const lists = world.newsletters.get(email) ?? new Map<string, string>();
    world.newsletters.set(email, lists);
    return lists;
  };
  const listOf = (email: string) =>
    [...mine(email)].map(([id, status]) => ({ list_id: id, subscribed_status: status }));

  return forReaders(world, false, {
    "GET /api/news-letter/": (_, { email }) => ({ data: listOf(email) }),

    "POST /api/news-letter/": ({ body }, { email }) => {
      const { newsletter_data: changes } = fields(body);
      const sent = Array.isArray(changes) ? changes.map(fields) : [];
      // Checks the whole list before the loop writes, so one bad item can't leave half of the
      // changes saved.
      if (!sent.length || !sent.every(({ list_id: id, status }) => text(id) && states.includes(text(status))))
        throw new Refusal("newsletter_data needs a list_id and a status each");
      for (const { list_id: id, status } of sent) mine(email).set(text(id), text(status));
      return { data: listOf(email), message: "Saved" };
    },

    "POST /api/report-issue": ({ body }, { email }) => {
      const { issue_type: type, message } = fields(body);
      if (![1, 2, 3].includes(Number(type)) || !text(message)) throw new Refusal("issue_type and message are needed");
      return { data: { id: randomUUID(), issue_type: type, message, email }, message: "Thank you for telling us" };
    },

    "POST /api/upload/": ({ body }) => {
      const { image, image_ext: type } = fields(body);
      // Node skips characters that aren't base64 instead of throwing, so input without usable ones
      // ends as an empty buffer, which the check below catches.
      const bytes = Buffer.from(text(image).replace(/^data:[^,]*,/, ""), "base64");
      // Accepts an extension or a MIME type: `image/JPG` gives a key ending in `.jpg` and the
      // stored type `image/jpeg`.
      const kind = /^(?:image\/)?(jpe?g|png|webp|gif|heic)$/i.exec(text(type))?.[1]?.toLowerCase();
      if (!bytes.length || !kind) throw new Refusal("A picture and its type are needed");
      const key = `readers/${randomUUID()}.${kind}`;
      world.uploads.set(key, { type: `image/${kind === "jpg" ? "jpeg" : kind}`, bytes });
      return { data: { url: `${world.settings.S3_BASE_URL}${key}` }, message: "Stored" };
    },
  });
}
