import { companyDocuments, emailAddresses } from "../../../data/config/outletPages";
import { siteUrl } from "../../content/site";
import { storiesNewestFirst } from "../../search/storyIndex";
import { pdfResponse } from "../../server/pdfResponse";
import type { ServiceRequest, Routes } from "../../server/service";
import { createPageHandler } from "./pages";

const documentTitles: Readonly<Record<keyof typeof companyDocuments, string>> = {
  meeting2019: "Notice of the annual general meeting, 2018-19",
  meeting2018: "Notice of the annual general meeting, 2017-18",
  annualReturn: "Form MGT 9: extract of the annual return",
  annualReturn2021: "Form MGT 9: extract of the annual return, 2020-21",
};

const documentRoutes: Routes = Object.fromEntries(
  Object.entries(companyDocuments).map(([name, path]) => [
    `GET /${path}`,
    () =>
      pdfResponse([
        "Kestoria Media Private Limited",
        documentTitles[name as keyof typeof documentTitles],
        "",
        "A sample document. The meeting was short, and there was tea.",
      ]),
  ]),
);

const escapeXml = (text: string) => text.replace(/[&<>]/g, (character) => `&#${character.charCodeAt(0)};`);

/** RSS feed of the latest stories, without the sections in `exclude-section-ids`. */
function createFeedResponse({ query }: ServiceRequest) {
  const excludedIds = (query["exclude-section-ids"] ?? "").split(",");
  const items = storiesNewestFirst
    .filter(({ sections = [] }) => !sections.some(({ id }) => excludedIds.includes(String(id))))
    .slice(0, 30)
    .map(
      ({ headline = "", url = "" }) =>
        `<item><title>${escapeXml(headline)}</title><link>${escapeXml(url)}</link></item>`,
    );
  return new Response(
    `<?xml version="1.0" encoding="UTF-8"?><rss version="2.0"><channel><title>Kestoria</title><link>${siteUrl}</link>${items.join("")}</channel></rss>`,
    { headers: { "content-type": "application/rss+xml; charset=utf-8" } },
  );
}

const headlineLinks = storiesNewestFirst
  .slice(0, 12)
  .map(({ headline = "", url = "" }) => `<p><a href="${escapeXml(url)}">${escapeXml(headline)}</a></p>`)
  .join("");

/** The website's home page and RSS feed, and the pages that the app's help and policies link to. */
export const websitePages = (): Routes => ({
  ...documentRoutes,
  "GET /": createPageHandler("Kestoria", headlineLinks),
  "GET /stories.rss": createFeedResponse,
  "GET /contact-us": createPageHandler(
    "Contact us",
    `<p>The office is on the second floor, above the bookbinder. Ring twice: the first bell is for the lift.</p>
<p>You can also write to us by post, or email ${emailAddresses.general}.</p>`,
  ),
  "GET /subscription": createPageHandler(
    "Subscribe to Kestoria",
    `<p>Readers pay for the reporting, so that nobody else has a say in it. A subscription opens every story and every episode.</p>
<h2 id="gift">Gift a subscription</h2><p>Choose “Gift” and enter the recipient’s name and email address. We’ll email them the same day.</p>`,
  ),
  "GET /account-details": createPageHandler(
    "Your account",
    "<p>Log in to see your plans, enter your Discord ID, and change your address.</p>",
  ),
  "GET /sponsor-students": createPageHandler(
    "Sponsor students",
    "<p>Sponsor subscriptions for students who can’t afford one. Each costs Rs 1,500 for six months or Rs 3,000 for a year.</p>",
  ),
  "GET /media-mela": createPageHandler(
    "Kesto Media Mela: previous editions",
    `<p>An annual two-day festival where the people who make the news answer the people who read it.</p>
<table><tr><td>2025</td><td>Who rings the editor?</td></tr><tr><td>2024</td><td>The local page</td></tr><tr><td>2023</td><td>Numbers, and who counts</td></tr></table>`,
  ),
});
