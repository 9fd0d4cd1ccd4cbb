import { content } from "../content";
import { refused } from "../server/answers";
import { fields, text, type Service } from "../server/service";

/** Reminds readers of live events by e-mail. It plays the relay that adds the secret key. */
export const emailMarketing: Service = {
  name: "emailMarketing",
  settings: (origin) => ({
    SEND_GRID_BASE_URL: `${origin}/`,
    LIVE_QA_LIST_ID: "0f3c5a52-7c1e-4d0b-9a46-2b8e61d7f390",
  }),
  open: ({ letters, settings }) => ({
    "PUT /v3/marketing/contacts": ({ body }) => {
      const { list_ids: lists, contacts } = fields(body);
      const isKnown = Array.isArray(lists) && lists.includes(settings.LIVE_QA_LIST_ID);
      if (!isKnown || !Array.isArray(contacts)) return refused(400, "A list and its new contacts are needed");
      for (const { email, custom_fields: event } of contacts.map(fields)) {
        if (!text(email).includes("@")) return refused(400, "Please enter your email address");
        const { w2_T: title, w3_D: date } = fields(event);
        const story = content.stories.find(({ headline }) => headline === text(title));
        // The service writes when the event begins. Whoever tries the app needn't wait for that.
        letters.push({
          to: text(email),
          subject: `Live soon: ${text(title)}, ${text(date)}`,
          link: story && `${settings.BASE_URL}/${story.slug}`,
        });
      }
      return Response.json({ job_id: "reminders" }, { status: 202 });
    },
  }),
};
