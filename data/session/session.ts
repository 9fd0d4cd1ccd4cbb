import { getSessionCookie } from "../http/getSessionCookie";
import { reportProblem } from "../reportProblem";
import { authStorage } from "../storage/authStorage";
import { deviceStorage } from "../storage/deviceStorage";
import type { RequiredFields } from "../store/dashboard";
import { changeDashboard } from "../store/dashboardState";
import type { HttpResponse } from "../store/outcome";
import { cancelLogin } from "./cancelLogin";
import { clearServiceTokens } from "./credentials";

/** Fields of the store that the device keeps as well, under the same names. */
export const sessionFields = ["isLoggedIn", "isAXLoggedIn", "isSubscribbedUser", "profile", "axProfile"] as const;

export type Session = Pick<RequiredFields, (typeof sessionFields)[number]>;

export const noSession: Session = {
  isLoggedIn: false,
  isAXLoggedIn: false,
  isSubscribbedUser: false,
  profile: {},
  axProfile: {},
};

/** A flag that is down and an empty record have no copy. */
function saveField(name: keyof Session, value: unknown) {
  const json = JSON.stringify(value);
  return ["false", "{}"].includes(json) ? deviceStorage.removeItem(name) : deviceStorage.setItem(name, json);
}

/** The one way to change a session: in the store at once, on the device as soon as it gets there. */
export function setSession(fields: Partial<Session>) {
  changeDashboard((dashboard) => ({ ...dashboard, ...fields }));
  for (const name of sessionFields) if (name in fields) saveField(name, fields[name]).catch(reportProblem);
}

/** Tells whether a login's answer has begun a session. What was left of the one before ends with it. */
export function startSession({ headers }: HttpResponse): boolean {
  if (!getSessionCookie(headers)) return false;
  cancelLogin();
  setSession(noSession);
  clearServiceTokens().catch(reportProblem);
  return true;
}

/** Without a cookie nobody is logged in, whatever the store and the device still say. */
export async function endSessionIfCookieMissing() {
  if (!(await authStorage.getCookie())) setSession(noSession);
}

/** What the device keeps of the last session, to start from. A copy that can't be read is left out. */
export async function loadSession(): Promise<Partial<Session>> {
  const entries = await Promise.all(
    sessionFields.map(async (name) => {
      try {
        const copy = await deviceStorage.getItem(name);
        return copy ? [[name, JSON.parse(copy)]] : [];
      } catch {
        return [];
      }
    }),
  );
  return Object.fromEntries(entries.flat());
}
