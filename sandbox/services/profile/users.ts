/*
 * Keeps user records and push notification tokens in memory, and answers the app's requests about
 * them. A record comes into being with a user's first POST, which fills in defaults before it
 * applies the request; until then, and again after deletion, a GET fails with "User not found".
 * Device tokens are in a separate map, so logging out removes a token and leaves the record alone.
 */
import type { UserIdentity } from "../../accounts";
import { content } from "../../content";
import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, type ServiceModule } from "../../server/service";
import { authenticatedRoutes, ApiError } from "./profileRoutes";

/** Fields that the app can change. The service ignores all others. */
const writableFields = [
  "language",
  "theme",
  "font_size",
  "playback",
  "featured_stories",
  "is_rated",
  "subscription_attempt",
  "student_identify_id",
  "is_subscribed",
  "subscription_details",
  "user_name",
];

/** A user's profile. */
type UserRecord = Record<string, unknown> & {
  user_id: number;
  /** Number of stories that the user can still gift. */
  story_limit_left: number;
};

/**
 * The defaults of a new record. `is_admin` depends on the list of test users, so an account
 * outside that list gets false.
 */
const createUserRecord = ({ id, name, email }: UserIdentity): UserRecord => ({
  user_id: id,
  email,
  user_name: name,
  language: "", // until the user selects one
  theme: "white",
  font_size: "",
  playback: "1.0",
  featured_stories: true,
  is_rated: 0,
  subscription_attempt: 0,
  is_subscribed: false,
  subscription_id: null,
  subscription_details: null,
  story_limit_left: 5,
  story_max_limit: 5,
  shopify_total_order_amount: 0,
  is_admin: content.testUsers.some((testUser) => testUser.memberId === id && testUser.accountType === "administrator"),
});

export class Users {
  private records = new Map<number, UserRecord>();
  readonly userIdsByDeviceToken = new Map<string, number>();

  find = (user: UserIdentity) => this.records.get(user.id);

  getOrCreate(user: UserIdentity) {
    const record = this.find(user) ?? createUserRecord(user);
    // Makes a new record visible to `find`; for an existing one this changes nothing. The caller
    // gets the stored object itself, so its later changes need no second `set`.
    this.records.set(user.id, record);
    return record;
  }

  /** Returns true if the record of another user has this value in the field. */
  isUsedByOthers = (field: string, value: unknown, { id }: UserIdentity) =>
    [...this.records.values()].some((record) => record[field] === value && record.user_id !== id);
  remove = (user: UserIdentity) => this.records.delete(user.id);
}

function createRoutes(state: SandboxState) {
  const { users } = state;
  const routesWithStatus200ForErrors = authenticatedRoutes(state, true, {
    "GET /api/users/": (_, user) => {
      const data = users.find(user);
      if (!data) throw new ApiError("User not found");
      return { data };
    },

    "POST /api/users/": ({ body }, user) => {
      const payload = toPlainObject(body);
      const record = users.getOrCreate(user);
      // Tests for presence, not for a value, so a field sent as null, false or "" is stored, while
      // an absent one keeps its value. A request with `theme` and `is_admin` changes the theme
      // alone.
      for (const name of writableFields) if (name in payload) record[name] = payload[name];
      if ("subscrption_id" in payload) record.subscription_id = payload.subscrption_id; // misspelled by the app
      return { data: record, message: "Saved" };
    },

    "DELETE /api/users/delete": (_, user) => {
      // `remove` returns false if there was no record, so deleting the same account twice in a row
      // fails the second time.
      if (!users.remove(user)) throw new ApiError("User not found");
      return { data: {}, message: "Account deleted" };
    },

    "POST /api/device-token": ({ body }, user) => {
      const token = toText(toPlainObject(body).device_token);
      if (!token) throw new ApiError("device_token is missing");
      // A token belongs to one user at a time: if another user signs in on the device and sends
      // the same token, the new id replaces the old one.
      users.userIdsByDeviceToken.set(token, user.id);
      return { data: { device_token: token } };
    },
  });

  const routesWithHttpErrorStatus = authenticatedRoutes(state, false, {
    "DELETE /api/users/logout": ({ body }) => {
      // A token that isn't in the map changes nothing, and the answer is the same.
      users.userIdsByDeviceToken.delete(toText(toPlainObject(body).device_token));
      return { data: {} };
    },

    "POST /api/users/deleteEmail": (_, { email }) => {
      // Records the email and leaves the user's record in place; removing it takes the separate
      // delete request.
      state.emails.push({ to: email, subject: "Your account will be deleted within 72 hours" });
      return { data: {}, message: "Request taken" };
    },

    "GET /api/users/student_id/exists/:id": ({ params }, user) => ({
      data: { exists: users.isUsedByOthers("student_identify_id", params.id, user) },
    }),
  });

  return { ...routesWithStatus200ForErrors, ...routesWithHttpErrorStatus };
}

/** User records, devices for push notifications, and account deletion. */
export const usersModule: ServiceModule = { createRoutes };
