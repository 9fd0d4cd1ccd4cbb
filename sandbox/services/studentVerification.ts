import { randomUUID } from "node:crypto";

import { redirectToApp, externalPage } from "../server/externalPage";
import { errorResponse } from "../server/responses";
import { toText, type ServiceRequest, type Service } from "../server/service";

const clientId = "sample-student-service-client";
const studentNames = { "student-2031": "Anwita Goleri", "student-2032": "Tashi Norbang" };

function createRoutes() {
  /** Student ids by authorization code or access token. */
  const studentIdsByToken = new Map<string, string>();
  const createToken = (id: string) => {
    const token = randomUUID();
    studentIdsByToken.set(token, id);
    return token;
  };

  return {
    "GET /login": ({ query }: ServiceRequest) => {
      if (query.clientId !== clientId || !query.redirect_uri) return errorResponse(400, "Unknown client");
      const buttons = Object.entries(studentNames).map(
        ([id, name]) => `<button name="student" value="${id}">${name}</button>`,
      );
      return externalPage(
        "Are you a student?",
        `<h1>Are you a student?</h1><p>This test page stands in for the student verification service. Choose an account.</p>
<form method="post">${buttons.join("")}<button name="student" value="">I’m not a student</button></form>`,
      );
    },
    "POST /login": ({ query, body }: ServiceRequest) => {
      const id = new URLSearchParams(toText(body)).get("student");
      return redirectToApp(query, id ? { code: createToken(id) } : { error: "access_denied" });
    },

    "GET /oauth/token": ({ query }: ServiceRequest) => {
      const id = studentIdsByToken.get(query.code ?? "");
      studentIdsByToken.delete(query.code ?? "");
      if (!id || query.client_id !== clientId) return errorResponse(401, "This code is not valid");
      return Response.json({ access_token: createToken(id) });
    },
    "GET /user/getUser": ({ query }: ServiceRequest) => {
      const id = studentIdsByToken.get(query.accessToken ?? "");
      return id ? Response.json({ id }) : errorResponse(401, "This token is not valid");
    },
  };
}

/**
 * Imitates the service that verifies students: they log in on its page, and the app fetches a token. In production, a
 * proxy between the app and the service adds the client secret.
 */
export const studentVerificationService: Service = {
  name: "students",
  createSettings: (origin) => ({
    STUDENT_INDENTIFY_BASE_URL: `${origin}/login`,
    STUDENT_INDENTIFY_API_BASE_URL: `${origin}/`,
    STUDENT_INDENTIFY_CLIENT_ID: clientId,
  }),
  createRoutes,
};
