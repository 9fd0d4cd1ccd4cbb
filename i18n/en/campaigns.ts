/** The membership programme. The headings of its pages aren't translated. */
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
