import type { AppearanceSettings } from "../../data/records/appearance";
import { lookUp } from "../../data/utilities/lookUp";
import { errorResponse } from "../server/responses";
import { toPlainObject, toText, type Call, type Service } from "../server/service";

/** Allowed values by setting. The service rejects all others. */
const allowedValues: { readonly [Name in keyof AppearanceSettings]: readonly AppearanceSettings[Name][] } = {
  productMode: ["kesto_en", "kesto_hi"],
  colorMode: ["light", "dark", "system"],
  disabilityFilter: ["protanopia", "deuteranopia", "tritanopia", "none"],
  reducedMotion: ["enabled", "disabled", "system"],
  dyslexiaMode: ["enabled", "disabled"],
  fontSize: ["small", "medium", "large"],
};

/** Stores the user's appearance settings for all their devices. */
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
        const settings = toPlainObject(body);
        const email = toText(settings.email);
        if (!email) return errorResponse(400, "email is required");
        const changes = Object.entries(settings).filter(([name]) => name !== "email");
        const invalid = changes.find(
          ([name, value]) => !lookUp<readonly unknown[]>(allowedValues, name)?.includes(value),
        );
        if (invalid) return errorResponse(400, `Invalid value for ${invalid[0]}: ${JSON.stringify(invalid[1])}`);
        records.set(email, { ...records.get(email), ...settings });
        return Response.json(records.get(email));
      },
    };
  },
};
