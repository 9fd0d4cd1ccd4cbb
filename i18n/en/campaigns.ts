/** Texts of the pages where users pay for story projects and court cases. Most headings there are only in English. */
export const campaigns = {
  funded: "{{percent}}% FUNDED",
  readMore: "Read more...",
  selectPlan: "Select plan: {{plan}}",
  support: "Support",
  joinHint: "Select to join the campaign",
  failed: "The projects can’t be loaded right now",
  missing: "Page not found",
  missingHint: "Sorry! The page you were looking for doesn't exist.",
  completed: "Completed Projects",
  fundedCases: "Funded Projects",
};
