import { randomUUID } from "node:crypto";

import type { Account } from "../accounts";
import { refused } from "../server/answers";
import { fields, text, type Call, type Service } from "../server/service";
import type { World } from "../world";

/** The member record as the member service and the content service both give it. */
export const memberRecord = (account: Account) => ({
  id: account.id,
  name: account.name,
  email: account.email,
  username: account.email,
  "first-name": account.firstName,
  "last-name": account.lastName,
  "phone-number": account.phone,
  "avatar-url": account.avatar,
  "verification-status": account.verified,
  "verified-mediums": account.verified ? [account.verified] : [],
  "created-at": account.createdAt,
});

const userRecord = (account: Account) => ({ ...memberRecord(account), verification_status: account.verified });

const wellFormed = (email: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email);

function open({ accounts, letters }: World) {
  const codes = new Map<string, string>();

  const welcome = (account: Account, status = 200) =>
    Response.json(
      { message: "Success", data: { user: userRecord(account) } },
      { status, headers: { "set-cookie": accounts.cookie(account) } },
    );

  function member(call: Call) {
    const account = accounts.inSession(call);
    if (!account) throw refused(401, "Not logged in");
    return account;
  }

  /** A code works once. */
  function spendCode(email: string, code: unknown) {
    const right = codes.get(email) === text(code);
    if (right) codes.delete(email);
    return right;
  }

  return {
    "POST /api/auth/v1/signup": ({ body }: Call) => {
      const { name, email, password } = fields(body);
      if (!text(name) || !wellFormed(text(email)) || text(password).length < 8)
        return refused(400, "Please enter your name, email address and a password of at least 8 characters");
      if (accounts.byEmail(text(email))) return refused(409, "Email already exists");
      return welcome(accounts.create({ name: text(name), email: text(email), password: text(password) }), 201);
    },

    "POST /api/auth/v1/login": ({ body }: Call) => {
      const { email, password } = fields(body);
      const account = accounts.byEmail(text(email));
      if (!account) return refused(404, "User not found");
      return account.password === password ? welcome(account) : refused(401, "Wrong email or password");
    },

    "POST /api/auth/v1/login/:provider": ({ body, params }: Call) => {
      const { token, user } = fields(body);
      const reader = accounts.providedBy(text(token));
      if (!reader || reader.provider !== params.provider) return refused(401, "The token is not the provider's");
      const { "first-name": first, "last-name": last } = fields(user);
      const name = [first, last].map(text).filter(Boolean).join(" ") || reader.name;
      const account =
        accounts.byEmail(reader.email) ?? accounts.create({ name, email: reader.email, password: randomUUID() });
      if (reader.isVerified) account.verified ??= reader.provider;
      return welcome(account);
    },

    "POST /api/auth/v1/users/send-otp": ({ body }: Call) => {
      const account = accounts.byEmail(text(fields(body).email));
      if (!account) return refused(404, "User not found");
      const code = String(Math.floor(10_000 + Math.random() * 90_000));
      codes.set(account.email, code);
      letters.push({ to: account.email, subject: "Your one-time password", code });
      return Response.json({ message: "OTP sent", data: {} });
    },

    "POST /api/auth/v1/users/update-with-otp": (call: Call) => {
      const account = member(call);
      const { otp, user } = fields(call.body);
      if (!spendCode(account.email, otp)) return refused(400, "Invalid OTP");
      account.verified = text(fields(user)["verification-status"]) || account.verified;
      return welcome(account);
    },

    "POST /api/auth/v1/users/reset-password": ({ body }: Call) => {
      const { email, otp, "new-password": password } = fields(body);
      if (text(password).length < 8) return refused(400, "Password should be minimum 8 characters");
      const account = accounts.byEmail(text(email));
      if (!account || !spendCode(account.email, otp)) return refused(401, "Invalid OTP or member not found");
      account.password = text(password);
      return Response.json({ message: "Password changed", data: {} });
    },

    "GET /api/auth/v1/logout": (call: Call) => {
      accounts.endSession(call);
      return Response.json({ message: "Logged out", data: {} });
    },

    "DELETE /api/auth/v1/users/me": (call: Call) => {
      accounts.remove(member(call));
      return Response.json({ message: "Account deleted", data: {} });
    },

    "POST /api/auth/v1/users/profile": (call: Call) => {
      const account = member(call);
      const {
        name,
        "first-name": first,
        "last-name": last,
        "phone-number": phone,
        "avatar-url": avatar,
      } = fields(call.body);
      Object.assign(account, {
        name: text(name) || account.name,
        firstName: text(first),
        lastName: text(last),
        phone: text(phone) || null,
        avatar: text(avatar) || null,
      });
      return Response.json({ user: userRecord(account) });
    },

    "GET /api/auth/v1/access-token/integrations/:id": (call: Call) => {
      const account = member(call);
      if (call.params.id !== "4") return refused(404, "No such integration");
      return Response.json({}, { headers: { "x-integration-token": accounts.integrationToken(account) } });
    },
  };
}

export const members: Service = {
  name: "members",
  settings: (origin) => ({ AUTH_BASE_URL: origin, SUBSCRIPTION_SUPPORT_EMAIL: "subscriptions@kestoria.example.com" }),
  open,
};
