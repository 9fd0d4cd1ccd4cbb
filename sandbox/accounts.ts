import { createHmac, randomUUID } from "node:crypto";

import { content, type TestUser } from "./content";
import type { Call } from "./server/service";

export interface Account {
  id: number;
  name: string;
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  phone: string | null;
  avatar: string | null;
  /** How the user verified the account: "email" or a login provider. Null until then. */
  verified: string | null;
  createdAt: number;
}

/** User details inside a token. An integration token stays valid after its account is deleted. */
export interface TokenUser {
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
  const unsigned = `${encode({ kind })}.${encode({ ...payload, jti: randomUUID() })}`;
  return `${unsigned}.${sign(unsigned)}`;
}

const toTokenUser = ({ id, name, email }: Account): TokenUser => ({ id, name, email });

function verifyToken<Holder>(kind: TokenKind, token: string): Holder | null {
  const [header, payload = "", signature] = token.split(".");
  if (header !== encode({ kind }) || signature !== sign(`${header}.${payload}`)) return null;
  return JSON.parse(Buffer.from(payload, "base64url").toString());
}

const getSessionToken = ({ headers }: Call) => /(?:^|;\s*)qt-auth=([^;]+)/.exec(headers.cookie ?? "")?.[1] ?? "";

type Signup = Pick<Account, "name" | "email" | "password">;

function createAccount(
  id: number,
  { name, email, password }: Signup,
  verified: string | null,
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
    verified,
    createdAt,
  };
}

/** User accounts. Sessions are signed tokens, so users stay logged in when the sandbox restarts. */
export class Accounts {
  private list = content.readers.map((reader) =>
    createAccount(reader.memberId, reader, "email", Date.UTC(2024, 2, 11)),
  );
  private endedSessions = new Set<string>();

  findByEmail(email: string) {
    return this.list.find((account) => account.email.toLowerCase() === email.toLowerCase());
  }

  findByAccountType(accountType: TestUser["accountType"]) {
    const reader = content.readers.find((sampleReader) => sampleReader.accountType === accountType);
    return reader && this.findByEmail(reader.email);
  }

  create(signup: Signup) {
    const id = Math.max(70_000, ...this.list.map((account) => account.id)) + 1;
    const account = createAccount(id, signup, null, Date.now());
    this.list.push(account);
    return account;
  }

  remove(account: Account) {
    this.list = this.list.filter(({ id }) => id !== account.id);
  }

  createSessionCookie(account: Account) {
    return `qt-auth=${createToken("session", toTokenUser(account))}; Path=/; Max-Age=31536000; HttpOnly`;
  }

  findBySession(call: Call): Account | null {
    const token = getSessionToken(call);
    const user = this.endedSessions.has(token) ? null : verifyToken<TokenUser>("session", token);
    return this.list.find((account) => account.id === user?.id) ?? null;
  }

  endSession(call: Call) {
    this.endedSessions.add(getSessionToken(call));
  }

  /** Creates the token for the profile backend and the subscription platform. */
  createIntegrationToken(account: Account) {
    return createToken("integration", toTokenUser(account));
  }

  verifyIntegrationToken(token: string) {
    return verifyToken<TokenUser>("integration", token);
  }

  createProviderToken(profile: ProviderProfile) {
    return createToken("provider", profile);
  }

  verifyProviderToken(token: string) {
    return verifyToken<ProviderProfile>("provider", token);
  }
}
