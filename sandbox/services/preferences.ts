import { fields, text, type Call, type Service } from "../server/service";

const known = ["email", "productMode", "colorMode", "disabilityFilter", "reducedMotion", "dyslexiaMode", "fontSize"];

/** How a reader wants the outlet to look, on every device. */
export const preferences: Service = {
  name: "preferences",
  settings: (origin) => ({ PREFERENCES_BASE_URL: origin }),
  open: () => {
    const records = new Map<string, Record<string, unknown>>();
    return {
      "GET /preferences/:email": ({ params }: Call) => {
        const record = records.get(params.email ?? "");
        return record ? Response.json(record) : Response.json({ message: "No preferences yet" }, { status: 404 });
      },
      "POST /preferences": ({ body }: Call) => {
        const sent = Object.fromEntries(Object.entries(fields(body)).filter(([name]) => known.includes(name)));
        const email = text(sent.email);
        if (!email) return Response.json({ message: "An e-mail address is needed" }, { status: 400 });
        records.set(email, { ...records.get(email), ...sent });
        return Response.json(records.get(email));
      },
    };
  },
};
