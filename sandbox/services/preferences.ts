import type { AppearanceSettings } from "../../data/records/appearance";
import { lookUp } from "../../data/utilities/lookUp";
import { errorResponse } from "../server/responses";
import { toPlainObject, toText, type ServiceRequest, type Service } from "../server/service";

/** Allowed values of each setting. The service rejects all others. */
const allowedValues: { readonly [Name in keyof AppearanceSettings]: readonly AppearanceSettings[Name][] } = {
  productMode: ["kesto_en", "kesto_hi"],
  colorMode: ["light", "dark", "system"],
  disabilityFilter: ["protanopia", "deuteranopia", "tritanopia", "none"],
  reducedMotion: ["enabled", "disabled", "system"],
  dyslexiaMode: ["enabled", "disabled"],
  fontSize: ["small", "medium", "large"],
};

/** Stores the user's appearance settings for all their devices. */
export const preferencesService: Service = {
  name: "preferences",
  createSettings: (origin) => ({ PREFERENCES_BASE_URL: origin }),
  createRoutes: () => {
    const preferencesByEmail = new Map<string, Record<string, unknown>>();
    return {
      "GET /preferences/:email": ({ params }: ServiceRequest) => {
        const savedPreferences = preferencesByEmail.get(params.email ?? "");
        return savedPreferences ? Response.json(savedPreferences) : errorResponse(404, "No preferences yet");
      },
      "POST /preferences": ({ body }: ServiceRequest) => {
        const settings = toPlainObject(body);
        const email = toText(settings.email);
        if (!email) return errorResponse(400, "email is required");
        const changes = Object.entries(settings).filter(([name]) => name !== "email");
        const invalidChange = changes.find(
          ([name, value]) => !lookUp<readonly unknown[]>(allowedValues, name)?.includes(value),
        );
        if (invalidChange)
          return errorResponse(400, `Invalid value for ${invalidChange[0]}: ${JSON.stringify(invalidChange[1])}`);
        preferencesByEmail.set(email, { ...preferencesByEmail.get(email), ...settings });
        return Response.json(preferencesByEmail.get(email));
      },
    };
  },
};
