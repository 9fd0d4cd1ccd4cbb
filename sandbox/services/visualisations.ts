import { charts } from "../content/staffCharts";
import { htmlResponse } from "../server/responses";
import type { Routes } from "../server/service";

/** Sets a background, because the story around the chart can be light or dark. */
const style = `
  html, body { height: 100% } body { margin: 0; box-sizing: border-box; padding: 20px 18px; display: flex; flex-direction: column; gap: 12px; font: 16px/1.35 sans-serif; color: #222; background: #fff }
  h1 { font-size: 20px; margin: 0 } dl { margin: 0; flex: 1; display: flex; flex-direction: column; justify-content: space-evenly }
  dt { display: flex; justify-content: space-between; gap: 12px } dd { margin: 6px 0 0; height: 20px; background: #c8102e; min-width: 3px }
  small { color: #5c6670 }
`;

export const chartRoutes: Routes = {
  "GET /visualisation/:id/embed": ({ params: { id = "" } }) => {
    const chart = Object.hasOwn(charts, id) ? charts[id] : undefined;
    if (!chart) return new Response("No such chart\n", { status: 404 });
    const bars = Object.entries(chart.bars);
    const total = bars.reduce((sum, [, count]) => sum + count, 0);
    const maxCount = Math.max(...bars.map(([, count]) => count));
    const rows = bars.map(
      ([name, count]) =>
        `<div><dt><span>${name}</span><b>${count}</b></dt><dd style="width:${(count / maxCount) * 100}%"></dd></div>`,
    );
    return htmlResponse({
      title: chart.title,
      style,
      body: `<h1>${chart.title}</h1><dl>${rows.join("")}</dl><small>${total} people, self-reported</small>`,
    });
  },
};
