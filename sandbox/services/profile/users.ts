import type { TokenUser } from "../../accounts";
import { content } from "../../content";
import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, type ServiceModule } from "../../server/service";
import { authenticatedRoutes, ApiError } from "./profileRoutes";

/** What the app may change of a reader's record. */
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

type User = Record<string, unknown> & { user_id: number; story_limit_left: number };

const newUser = ({ id, name, email }: TokenUser): User => ({
  user_id: id,
  email,
  user_name: name,
  language: "", // until the reader chooses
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
  is_admin: content.readers.some((reader) => reader.memberId === id && reader.accountType === "administrator"),
});

export class Users {
  private users = new Map<number, User>();
  readonly devices = new Map<string, number>();

  find = (reader: TokenUser) => this.users.get(reader.id);

  /** The reader's record, made when there is none. */
  getOrCreate(reader: TokenUser) {
    const user = this.find(reader) ?? newUser(reader);
    this.users.set(reader.id, user);
    return user;
  }

  /** Whether somebody else has it. */
  isTaken = (field: string, value: unknown, { id }: TokenUser) =>
    [...this.users.values()].some((user) => user[field] === value && user.user_id !== id);
  remove = (reader: TokenUser) => this.users.delete(reader.id);
}

function createRoutes(state: SandboxState) {
  const { users } = state;
  const enveloped = authenticatedRoutes(state, true, {
    "GET /api/users/": (_, reader) => {
      const data = users.find(reader);
      if (!data) throw new ApiError("User not found");
      return { data };
    },

    "POST /api/users/": ({ body }, reader) => {
      const sent = toPlainObject(body);
      const user = users.getOrCreate(reader);
      for (const name of writableFields) if (name in sent) user[name] = sent[name];
      if ("subscrption_id" in sent) user.subscription_id = sent.subscrption_id; // as the app spells it
      return { data: user, message: "Saved" };
    },

    "DELETE /api/users/delete": (_, reader) => {
      if (!users.remove(reader)) throw new ApiError("User not found");
      return { data: {}, message: "Account deleted" };
    },

    "POST /api/device-token": ({ body }, reader) => {
      const token = toText(toPlainObject(body).device_token);
      if (!token) throw new ApiError("device_token is missing");
      users.devices.set(token, reader.id);
      return { data: { device_token: token } };
    },
  });

  const plain = authenticatedRoutes(state, false, {
    "DELETE /api/users/logout": ({ body }) => {
      users.devices.delete(toText(toPlainObject(body).device_token));
      return { data: {} };
    },

    "POST /api/users/deleteEmail": (_, { email }) => {
      state.emails.push({ to: email, subject: "Your account will be deleted within 72 hours" });
      return { data: {}, message: "Request taken" };
    },

    "GET /api/users/student_id/exists/:id": ({ params }, reader) => ({
      data: { exists: users.isTaken("student_identify_id", params.id, reader) },
    }),
  });

  return { ...enveloped, ...plain };
}

/** The reader's own record, their devices, and the end of an account. */
export const users: ServiceModule = { createRoutes };
