import { randomUUID } from "node:crypto";

import { fields, text, type Part } from "../../server/service";
import { forReaders, Refusal } from "./answers";
import { keepPicture } from "./uploads";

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
        return { data: { url: keepPicture(world, image, type) }, message: "Stored" };
      },
    }),
};
