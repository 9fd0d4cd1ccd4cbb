import { createHmac, randomUUID } from "node:crypto";

import { content, type TestUser } from "./content";
import type { ServiceRequest } from "./server/service";

export interface Account {
  id: number;
  name: string;
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  phone: string | null;
  avatar: string | null;
  /**
   * Method with which the account was verified: "email", or the name of a login provider. Null if it isn't verified.
   */
  verificationMethod: string | null;
  createdAt: number;
}

/**
 * The user's details in session and integration tokens. An integration token stays valid after the account is deleted,
 * when the sandbox can't look up these details any more.
 */
export interface UserIdentity {
  id: number;
  name: string;
  email: string;
}

/** User details from a login provider such as Google. */
interface ProviderProfile {
  provider: string;
  name: string;
  email: string;
  /** True if the provider has verified the email address. */
  isVerified: boolean;
}

type TokenKind = "session" | "integration" | "provider";

const sign = (text: string) => createHmac("sha256", "sample-key").update(text).digest("base64url");
const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString("base64url");

function createToken(kind: TokenKind, payload: object) {
  const unsignedToken = `${encode({ kind })}.${encode({ ...payload, jti: randomUUID() })}`;
  return `${unsignedToken}.${sign(unsignedToken)}`;
}

const toUserIdentity = ({ id, name, email }: Account): UserIdentity => ({ id, name, email });

function verifyToken<Payload>(kind: TokenKind, token: string): Payload | null {
  const [header, payload = "", signature] = token.split(".");
  if (header !== encode({ kind }) || signature !== sign(`${header}.${payload}`)) return null;
  return JSON.parse(Buffer.from(payload, "base64url").toString());
}

const getSessionToken = ({ headers }: ServiceRequest) =>
  /(?:^|;\s*)qt-auth=([^;]+)/.exec(headers.cookie ?? "")?.[1] ?? "";

type Signup = Pick<Account, "name" | "email" | "password">;

function createAccount(
  id: number,
  { name, email, password }: Signup,
  verificationMethod: string | null,
  createdAt: number,
): Account {
  const [firstName = "", ...lastNames] = name.split(" ");
  return {
    id,
    name,
    email,
    password,
    firstName,
    lastName: lastNames.join(" "),
    phone: null,
    avatar: null,
    verificationMethod,
    createdAt,
  };
}

/** User accounts. Sessions are signed tokens, so users stay logged in when the sandbox restarts. */
export class Accounts {
  private accounts = content.testUsers.map((user) =>
    createAccount(user.memberId, user, "email", Date.UTC(2024, 2, 11)),
  );
  private endedSessionTokens = new Set<string>();

  findByEmail(email: string) {
    return this.accounts.find((account) => account.email.toLowerCase() === email.toLowerCase());
  }

  findByAccountType(accountType: TestUser["accountType"]) {
    const user = content.testUsers.find((user) => user.accountType === accountType);
    return user && this.findByEmail(user.email);
  }

  create(signup: Signup) {
    const id = Math.max(70_000, ...this.accounts.map((account) => account.id)) + 1;
    const account = createAccount(id, signup, null, Date.now());
    this.accounts.push(account);
    return account;
  }

  remove(account: Account) {
    this.accounts = this.accounts.filter(({ id }) => id !== account.id);
  }

  createSessionCookie(account: Account) {
    return `qt-auth=${createToken("session", toUserIdentity(account))}; Path=/; Max-Age=31536000; HttpOnly`;
  }

  findBySession(request: ServiceRequest): Account | null {
    const token = getSessionToken(request);
    const user = this.endedSessionTokens.has(token) ? null : verifyToken<UserIdentity>("session", token);
    return this.accounts.find((account) => account.id === user?.id) ?? null;
  }

  endSession(request: ServiceRequest) {
    this.endedSessionTokens.add(getSessionToken(request));
  }

  /** Creates the token that the app sends to the profile backend and the subscription platform. */
  createIntegrationToken(account: Account) {
    return createToken("integration", toUserIdentity(account));
  }

  verifyIntegrationToken(token: string) {
    return verifyToken<UserIdentity>("integration", token);
  }

  createProviderToken(profile: ProviderProfile) {
    return createToken("provider", profile);
  }

  verifyProviderToken(token: string) {
    return verifyToken<ProviderProfile>("provider", token);
  }
}
