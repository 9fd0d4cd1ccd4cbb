import { content } from "../content";
import { errorResponse } from "../server/responses";
import { toPlainObject, toText, type Service } from "../server/service";

/**
 * Sends emails that remind users of live events. In production, a proxy between the app and this service adds the API
 * key.
 */
export const emailMarketingService: Service = {
  name: "emailMarketing",
  createSettings: (origin) => ({
    SEND_GRID_BASE_URL: `${origin}/`,
    LIVE_QA_LIST_ID: "0f3c5a52-7c1e-4d0b-9a46-2b8e61d7f390",
  }),
  createRoutes: ({ emails, settings }) => ({
    "PUT /v3/marketing/contacts": ({ body }) => {
      const { list_ids: lists, contacts } = toPlainObject(body);
      const isKnownList = Array.isArray(lists) && lists.includes(settings.LIVE_QA_LIST_ID);
      if (!isKnownList || !Array.isArray(contacts)) return errorResponse(400, "list_ids and contacts are required");
      for (const { email, custom_fields: event } of contacts.map(toPlainObject)) {
        if (!toText(email).includes("@")) return errorResponse(400, "Please enter your email address");
        const { w2_T: title, w3_D: date } = toPlainObject(event);
        const story = content.stories.find(({ headline }) => headline === toText(title));
        // Send the reminder immediately, so that you can see it in the control panel without waiting for the event.
        emails.push({
          to: toText(email),
          subject: `Live soon: ${toText(title)}, ${toText(date)}`,
          link: story && `${settings.BASE_URL}/${story.slug}`,
        });
      }
      return Response.json({ job_id: "reminders" }, { status: 202 });
    },
  }),
};
