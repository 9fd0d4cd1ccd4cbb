import { htmlResponse } from "../server/responses";
import type { Call } from "../server/service";

const years = [
  ["2022", 9],
  ["2023", 14],
  ["2024", 22],
  ["2025", 31],
  ["2026", 47],
] as const;
const most = 50;

const looks = {
  light: { ground: "#fff", ink: "#222", quiet: "#666", bar: "#c8102e" },
  dark: { ground: "#000", ink: "#eee", quiet: "#aaa", bar: "#ff6b5e" },
};

/** What the legal fund has paid for lawyers, as a page for other pages to show. */
export function fundChart({ params: { ground } }: Call) {
  const look = looks[ground === "dark" ? "dark" : "light"];
  const bars = years.map(
    ([year, lakhs]) => `<li><b>${lakhs}</b><i style="height:${(lakhs / most) * 150}px"></i><span>${year}</span></li>`,
  );
  return htmlResponse({
    title: "What the legal fund paid for lawyers",
    style: `
      body { margin: 0; padding: 16px; height: 268px; font: 15px/1.4 sans-serif; color: ${look.ink}; background: ${look.ground} }
      h1 { font-size: 16px; margin: 0 } p { margin: 2px 0 0; font-size: 13px; color: ${look.quiet} }
      ul { display: flex; align-items: flex-end; gap: 12px; height: 205px; margin: 8px 0 0; padding: 0 }
      li { flex: 1; list-style: none; text-align: center } i { display: block; margin: 4px 0; background: ${look.bar} } span { color: ${look.quiet} }`,
    body: `<h1>What the fund paid for lawyers</h1><p>In lakhs of rupees</p><ul>${bars.join("")}</ul>`,
  });
}
