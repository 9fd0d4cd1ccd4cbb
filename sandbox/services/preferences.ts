import type { AppearanceSettings } from "../../data/records/appearance";
import { lookUp } from "../../data/utilities/lookUp";
import { errorResponse } from "../server/responses";
import { toPlainObject, toText, type Call, type Service } from "../server/service";

/** The settings with the words that the service knows for them. It refuses a change with any other. */
const settings: { readonly [Name in keyof AppearanceSettings]: readonly AppearanceSettings[Name][] } = {
  productMode: ["kesto_en", "kesto_hi"],
  colorMode: ["light", "dark", "system"],
  disabilityFilter: ["protanopia", "deuteranopia", "tritanopia", "none"],
  reducedMotion: ["enabled", "disabled", "system"],
  dyslexiaMode: ["enabled", "disabled"],
  fontSize: ["small", "medium", "large"],
};

/** How a reader wants the outlet to look, on every device. */
export const preferences: Service = {
  name: "preferences",
  settings: (origin) => ({ PREFERENCES_BASE_URL: origin }),
  createRoutes: () => {
    const records = new Map<string, Record<string, unknown>>();
    return {
      "GET /preferences/:email": ({ params }: Call) => {
        const record = records.get(params.email ?? "");
        return record ? Response.json(record) : errorResponse(404, "No preferences yet");
      },
      "POST /preferences": ({ body }: Call) => {
        const sent = toPlainObject(body);
        const email = toText(sent.email);
        if (!email) return errorResponse(400, "An e-mail address is needed");
        const changes = Object.entries(sent).filter(([name]) => name !== "email");
        const wrong = changes.find(([name, value]) => !lookUp<readonly unknown[]>(settings, name)?.includes(value));
        if (wrong) return errorResponse(400, `${wrong[0]} can't be ${JSON.stringify(wrong[1])}`);
        records.set(email, { ...records.get(email), ...sent });
        return Response.json(records.get(email));
      },
    };
  },
};
