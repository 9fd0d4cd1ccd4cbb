import { content } from "../../content";
import { fields, text, type Part } from "../../server/service";
import type { Bearer } from "../../accounts";
import type { World } from "../../world";
import { forReaders, Refusal } from "./answers";

/** What the app may change of a reader's record. */
const writable = [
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

const newUser = ({ id, name, email }: Bearer): User => ({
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
  is_admin: content.readers.some((reader) => reader.memberId === id && reader.situation === "administrator"),
});

export class Users {
  private users = new Map<number, User>();
  readonly devices = new Map<string, number>();

  find = (reader: Bearer) => this.users.get(reader.id);

  /** The reader's record, made when there is none. */
  of(reader: Bearer) {
    const user = this.find(reader) ?? newUser(reader);
    this.users.set(reader.id, user);
    return user;
  }

  /** Whether somebody else has it. */
  isTaken = (field: string, value: unknown, { id }: Bearer) =>
    [...this.users.values()].some((user) => user[field] === value && user.user_id !== id);
  remove = (reader: Bearer) => this.users.delete(reader.id);
}

function open(world: World) {
  const { users } = world;
  const enveloped = forReaders(world, true, {
    "GET /api/users/": (_, reader) => {
      const data = users.find(reader);
      if (!data) throw new Refusal("User not found");
      return { data };
    },

    "POST /api/users/": ({ body }, reader) => {
      const sent = fields(body);
      const user = users.of(reader);
      for (const name of writable) if (name in sent) user[name] = sent[name];
      if ("subscrption_id" in sent) user.subscription_id = sent.subscrption_id; // as the app spells it
      return { data: user, message: "Saved" };
    },

    "DELETE /api/users/delete": (_, reader) => {
      if (!users.remove(reader)) throw new Refusal("User not found");
      return { data: {}, message: "Account deleted" };
    },

    "POST /api/device-token": ({ body }, reader) => {
      const token = text(fields(body).device_token);
      if (!token) throw new Refusal("device_token is missing");
      users.devices.set(token, reader.id);
      return { data: { device_token: token } };
    },
  });

  const plain = forReaders(world, false, {
    "DELETE /api/users/logout": ({ body }) => {
      users.devices.delete(text(fields(body).device_token));
      return { data: {} };
    },

    "POST /api/users/deleteEmail": (_, { email }) => {
      world.letters.push({ to: email, subject: "Your account will be deleted within 72 hours" });
      return { data: {}, message: "Request taken" };
    },

    "GET /api/users/student_id/exists/:id": ({ params }, reader) => ({
      data: { exists: users.isTaken("student_identify_id", params.id, reader) },
    }),
  });

  return { ...enveloped, ...plain };
}

/** The reader's own record, their devices, and the end of an account. */
export const users: Part = { open };
