/*
 * Checks problem reports and hands pictures to `saveUploadedImage`, which puts them in the
 * sandbox's uploads. A report isn't added to the state: the answer returns it with a new id and
 * the user's email.
 */
import { randomUUID } from "node:crypto";

import { toPlainObject, toText, type ServiceModule } from "../../server/service";
import { authenticatedRoutes, ApiError } from "./profileRoutes";
import { saveUploadedImage } from "./saveUploadedImage";

/** Problem reports and image uploads. */
export const reportsModule: ServiceModule = {
  createRoutes: (state) =>
    authenticatedRoutes(state, false, {
      "POST /api/report-issue": ({ body }, { email }) => {
        const { issue_type: type, message } = toPlainObject(body);
        // `Number` accepts the type as 2 or "2"; the answer returns it as it was sent.
        if (![1, 2, 3].includes(Number(type)) || !toText(message))
          throw new ApiError("issue_type and message are required");
        return { data: { id: randomUUID(), issue_type: type, message, email }, message: "Thank you for telling us" };
      },

      "POST /api/upload/": ({ body }) => {
        const { image, image_ext: imageType } = toPlainObject(body);
        return { data: { url: saveUploadedImage(state, image, imageType) }, message: "Stored" };
      },
    }),
};
