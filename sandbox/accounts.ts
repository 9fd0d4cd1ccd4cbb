import { createHmac, randomUUID } from "node:crypto";

import { content, type Reader } from "./content";
import type { Call } from "./server/service";

/** A reader's record at the member service. */
export interface Account {
  id: number;
  name: string;
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  phone: string | null;
  avatar: string | null;
  /** By which medium, or null. */
  verified: string | null;
  createdAt: number;
}

/** What a token says of its bearer. It outlives the account. */
export interface TokenUser {
  id: number;
  name: string;
  email: string;
}

/** What a sign-in provider says of a reader. */
interface ProviderProfile {
  provider: string;
  name: string;
  email: string;
  /** The provider has seen that the address is theirs. */
  isVerified: boolean;
}

type TokenKind = "session" | "integration" | "provider";

const sign = (text: string) => createHmac("sha256", "sample-key").update(text).digest("base64url");
const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString("base64url");

function createToken(kind: TokenKind, holder: object) {
  const claims = `${encode({ kind })}.${encode({ ...holder, jti: randomUUID() })}`;
  return `${claims}.${sign(claims)}`;
}

const toTokenUser = ({ id, name, email }: Account): TokenUser => ({ id, name, email });

function verifyToken<Holder>(kind: TokenKind, token: string): Holder | null {
  const [type, claims = "", signature] = token.split(".");
  if (type !== encode({ kind }) || signature !== sign(`${type}.${claims}`)) return null;
  return JSON.parse(Buffer.from(claims, "base64url").toString());
}

const getSessionToken = ({ headers }: Call) => /(?:^|;\s*)qt-auth=([^;]+)/.exec(headers.cookie ?? "")?.[1] ?? "";

type Signup = Pick<Account, "name" | "email" | "password">;

function createAccount(
  id: number,
  { name, email, password }: Signup,
  verified: string | null,
  createdAt: number,
): Account {
  const [firstName = "", ...rest] = name.split(" ");
  return {
    id,
    name,
    email,
    password,
    firstName,
    lastName: rest.join(" "),
    phone: null,
    avatar: null,
    verified,
    createdAt,
  };
}

/** Tokens are signed, not remembered: a reader stays logged in when the sandbox starts again. */
export class Accounts {
  private list = content.readers.map((reader) =>
    createAccount(reader.memberId, reader, "email", Date.UTC(2024, 2, 11)),
  );
  private endedSessions = new Set<string>();

  findByEmail(email: string) {
    return this.list.find((account) => account.email.toLowerCase() === email.toLowerCase());
  }

  findByAccountType(situation: Reader["accountType"]) {
    const reader = content.readers.find((each) => each.accountType === situation);
    return reader && this.findByEmail(reader.email);
  }

  create(signup: Signup) {
    const id = Math.max(70_000, ...this.list.map((account) => account.id)) + 1;
    const account = createAccount(id, signup, null, Date.now());
    this.list.push(account);
    return account;
  }

  remove(account: Account) {
    this.list = this.list.filter((other) => other !== account);
  }

  createSessionCookie(account: Account) {
    return `qt-auth=${createToken("session", toTokenUser(account))}; Path=/; Max-Age=31536000; HttpOnly`;
  }

  /** Whose session cookie came with the call. */
  findBySession(call: Call): Account | null {
    const token = getSessionToken(call);
    const holder = this.endedSessions.has(token) ? null : verifyToken<TokenUser>("session", token);
    return this.list.find((account) => account.id === holder?.id) ?? null;
  }

  endSession(call: Call) {
    this.endedSessions.add(getSessionToken(call));
  }

  /** The one token that the profile backend and the subscription platform both take. */
  createIntegrationToken(account: Account) {
    return createToken("integration", toTokenUser(account));
  }

  verifyIntegrationToken(token: string) {
    return verifyToken<TokenUser>("integration", token);
  }

  createProviderToken(reader: ProviderProfile) {
    return createToken("provider", reader);
  }

  verifyProviderToken(token: string) {
    return verifyToken<ProviderProfile>("provider", token);
  }
}
