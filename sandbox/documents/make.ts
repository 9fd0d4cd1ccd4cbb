/**
 * Generates the PDF documents that are attached to stories. Run it after you change a document:
 *   npx tsx sandbox/documents/make.ts
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";

import { chromium } from "@playwright/test";

import { getChromiumOptions } from "../../journeys/getChromiumOptions";
import { content } from "../content";
import { documents, type DocumentName } from "../content/builders/documents";

type Rows = readonly (readonly string[])[];

interface DocumentContent {
  title: string;
  /** Line below the title that says where the document comes from. */
  creditLine: string;
  paragraphs?: readonly string[];
  columns?: readonly string[];
  rows?: Rows;
  rowsPerPage?: number;
}

function getTableRows(storyId: string): Rows {
  const elements = content.stories
    .find(({ id }) => id === storyId)
    ?.cards?.flatMap((card) => card["story-elements"] ?? []);
  const text = elements?.find(({ subtype }) => subtype === "table")?.data?.content ?? "";
  return text.split("\n").map((line) => line.split(",").map((cell) => cell.replaceAll('"', "")));
}

const createRows = (length: number, createRow: (i: number) => readonly string[]): Rows =>
  Array.from({ length }, (_, i) => createRow(i));

const [, ...bridges] = getTableRows("three-hundred-and-twelve-footbridges");
const [, ...ponds] = getTableRows("hindi-teen-sau-talab");

const documentContents: Readonly<Record<DocumentName, DocumentContent>> = {
  "Footbridge register, 46 pages.pdf": {
    title: "Register of Footbridges",
    creditLine: "District Works Department. Copy supplied under the Right to Information Act, two rupees a page",
    paragraphs: ["This register is to be kept dry."],
    columns: ["No.", "Village", "Length", "Paid"],
    rows: bridges.map((row) => row.slice(0, 4)),
    rowsPerPage: 7,
  },
  "The department’s reply.pdf": {
    title: "Reply",
    creditLine: "Office of the Executive Engineer (Footbridges)",
    paragraphs: [
      "With reference to your letters of 4 March, 19 May, 2 August and 30 November, it is stated that all 312 footbridges are complete as per record.",
      "As regards bridge no. 203, the matter is under process. As regards the cowshed, it is a bridge.",
      "You are requested to treat your letters as answered.",
    ],
  },
  "तालाबों का रजिस्टर.pdf": {
    title: "खेत-तालाब रजिस्टर",
    creditLine: "ज़िला पंचायत। सूचना के अधिकार के तहत दी गई प्रति",
    columns: ["नंबर", "गाँव", "ख़र्च"],
    rows: ponds.map((row) => row.slice(0, 3)),
    rowsPerPage: 30,
  },
  "नाली की नाप.pdf": {
    title: "नाली की नाप",
    creditLine: "‘सांध्य चौपाल’ के संपादक की कॉपी से",
    columns: ["तारीख़", "काग़ज़ पर", "फ़ीते से"],
    rows: [
      ["12 जून", "540 मीटर", "400 मीटर"],
      ["19 जून", "540 मीटर", "400 मीटर"],
      ["26 जून", "540 मीटर", "401 मीटर, फ़ीता गीला था"],
    ],
  },
  "Night staffing, five wards, thirty nights.pdf": {
    title: "Night staffing",
    creditLine: "Counted by Kestoria at the ward doors, at 1 a.m.",
    columns: ["Night", "Beds", "Patients", "Nurses"],
    rows: createRows(30, (i) => [String(i + 1), "62", String(71 + ((i * 13) % 28)), i % 9 === 4 ? "2" : "1"]),
    rowsPerPage: 30,
  },
  "Front pages, measured.pdf": {
    title: "Front pages, measured",
    creditLine: "Three dailies, one year. Column centimetres of state advertising, by week",
    columns: ["Week", "Paper A", "Paper B", "Paper C"],
    rows: createRows(52, (i) => [
      String(i + 1),
      String(210 + ((i * 37) % 140)),
      String(180 + ((i * 53) % 160)),
      i > 30 && i < 37 ? "0" : String(190 + ((i * 29) % 150)),
    ]),
    rowsPerPage: 26,
  },
  "Order sheet, 412 hearings.pdf": {
    title: "Order sheet",
    creditLine: "Certified copy of the last page, and of the last order",
    columns: ["Hearing", "Order"],
    rows: [
      ...createRows(11, (i) => [
        String(401 + i),
        i % 3 ? "Adjourned. Put up after vacation." : "Adjourned. Counsel unwell.",
      ]),
      ["412", "The temple to reply in four weeks. The court regrets the time."],
    ],
  },
};

const createFontFace = (name: string, file: string) =>
  `@font-face { font-family: ${name}; src: url(data:font/ttf;base64,${readFileSync(file).toString("base64")}) }`;
const documentStyle = `
  ${createFontFace("print", join(__dirname, "../../src/assets/fonts/QuatroSlab-Regular.ttf"))}
  ${createFontFace("hindi", require.resolve("@expo-google-fonts/noto-sans-devanagari/400Regular/NotoSansDevanagari_400Regular.ttf"))}
  body { font: 15px/1.6 print, hindi; color: #222 } h1 { font-size: 26px; margin: 0 } .from { color: #666; margin: 0 0 24px }
  table { width: 100%; border-collapse: collapse; break-after: page } table:last-child { break-after: auto }
  p + table { break-before: page } .from + table { break-before: auto }
  td, th { border: 1px solid #bbb; padding: 5px 9px; text-align: left }
`;

function renderDocument({
  title,
  creditLine,
  paragraphs = [],
  columns = [],
  rows = [],
  rowsPerPage = rows.length,
}: DocumentContent) {
  const renderRow = (cells: readonly string[], tag: string) =>
    `<tr>${cells.map((cell) => `<${tag}>${cell}</${tag}>`).join("")}</tr>`;
  const pageCount = rows.length ? Math.ceil(rows.length / rowsPerPage) : 0;
  const tables = Array.from(
    { length: pageCount },
    (_, pageIndex) =>
      `<table>${renderRow(columns, "th")}${rows
        .slice(pageIndex * rowsPerPage, (pageIndex + 1) * rowsPerPage)
        .map((row) => renderRow(row, "td"))
        .join("")}</table>`,
  );
  const paragraphHtml = paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join("");
  return `<meta charset="utf-8"><style>${documentStyle}</style><h1>${title}</h1><p class="from">${creditLine}</p>${paragraphHtml}${tables.join("")}`;
}

async function createDocuments() {
  const browser = await chromium.launch(getChromiumOptions());
  const page = await browser.newPage();
  for (const [name, documentContent] of Object.entries(documentContents) as [DocumentName, DocumentContent][]) {
    await page.setContent(renderDocument(documentContent));
    await page.evaluate(() => document.fonts.ready);
    await page.pdf({
      path: join(__dirname, "files", `${documents[name]}.pdf`),
      format: "A5",
      margin: { top: "14mm", bottom: "14mm", left: "12mm", right: "12mm" },
    });
  }
  await browser.close();
}
void createDocuments();
