import { randomUUID } from "node:crypto";

import { fields, text, type Part } from "../../server/service";
import { forReaders, Refusal } from "./answers";

/** What readers report, and the pictures that they send. */
export const reports: Part = {
  open: (world) =>
    forReaders(world, false, {
      "POST /api/report-issue": ({ body }, { email }) => {
        const { issue_type: type, message } = fields(body);
        if (![1, 2, 3].includes(Number(type)) || !text(message)) throw new Refusal("issue_type and message are needed");
        return { data: { id: randomUUID(), issue_type: type, message, email }, message: "Thank you for telling us" };
      },

      "POST /api/upload/": ({ body }) => {
        const { image, image_ext: type } = fields(body);
        const bytes = Buffer.from(text(image).replace(/^data:[^,]*,/, ""), "base64");
        const kind = /^(?:image\/)?(jpe?g|png|webp|gif|heic)$/i.exec(text(type))?.[1]?.toLowerCase();
        if (!bytes.length || !kind) throw new Refusal("A picture and its type are needed");
        const key = `readers/${randomUUID()}.${kind}`;
        world.uploads.set(key, { type: `image/${kind === "jpg" ? "jpeg" : kind}`, bytes });
        return { data: { url: `${world.settings.S3_BASE_URL}${key}` }, message: "Stored" };
      },
    }),
};
