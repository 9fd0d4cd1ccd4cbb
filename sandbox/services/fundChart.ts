import { htmlResponse } from "../server/responses";
import type { ServiceRequest } from "../server/service";

/** Spending of the legal fund by year, in lakhs of rupees. One lakh is 100,000. */
const lakhsByYear = [
  ["2022", 9],
  ["2023", 14],
  ["2024", 22],
  ["2025", 31],
  ["2026", 47],
] as const;
/** Amount at the top of the chart's scale, in lakhs of rupees. */
const CHART_MAX_LAKHS = 50;

const themes = {
  light: { background: "#fff", text: "#222", secondaryText: "#666", bar: "#c8102e" },
  dark: { background: "#000", text: "#eee", secondaryText: "#aaa", bar: "#ff6b5e" },
};

/** Renders a bar chart of the legal fund's spending, which the app embeds. */
export function handleFundChartPage({ params }: ServiceRequest) {
  const theme = themes[params.theme === "dark" ? "dark" : "light"];
  const bars = lakhsByYear.map(
    ([year, lakhs]) =>
      `<li><b>${lakhs}</b><i style="height:${(lakhs / CHART_MAX_LAKHS) * 150}px"></i><span>${year}</span></li>`,
  );
  return htmlResponse({
    title: "What the legal fund paid for lawyers",
    style: `
      body { margin: 0; padding: 16px; height: 268px; font: 15px/1.4 sans-serif; color: ${theme.text}; background: ${theme.background} }
      h1 { font-size: 16px; margin: 0 } p { margin: 2px 0 0; font-size: 13px; color: ${theme.secondaryText} }
      ul { display: flex; align-items: flex-end; gap: 12px; height: 205px; margin: 8px 0 0; padding: 0 }
      li { flex: 1; list-style: none; text-align: center } i { display: block; margin: 4px 0; background: ${theme.bar} } span { color: ${theme.secondaryText} }`,
    body: `<h1>What the fund paid for lawyers</h1><p>In lakhs of rupees</p><ul>${bars.join("")}</ul>`,
  });
}
