import type { Service } from "../server/service";

/** Tells who is a student: a login page, and what it found out. It plays the relay that adds the client secret. */
export const students: Service = {
  name: "students",
  settings: (origin) => ({
    STUDENT_INDENTIFY_BASE_URL: `${origin}/login`,
    STUDENT_INDENTIFY_API_BASE_URL: `${origin}/`,
    STUDENT_INDENTIFY_CLIENT_ID: "sample-student-service-client",
  }),
  open: () => ({}),
};
