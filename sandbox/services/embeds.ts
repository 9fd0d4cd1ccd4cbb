import { escapeRegExp } from "../server/createRouter";
import { htmlResponse } from "../server/responses";
import type { Call, Routes, Settings } from "../server/service";
import { fundChart } from "./fundChart";

/** Sites whose posts, charts and videos stories embed. They are played under their own names. */
const hosts = [
  "charts.example.com",
  "e.infogram.com",
  "platform.twitter.com",
  "player.vimeo.com",
  "quiz.example.com",
  "sounds.example.com",
  "www.dailymotion.com",
  "www.youtube.com",
];

/** Leads what markup embeds to the sites that are played here. */
export const rewriteEmbedUrls = (markup: string, { OTHER_SITES_BASE_URL }: Settings) =>
  hosts.reduce(
    (told, host) =>
      told.replace(new RegExp(`(https:)?//${escapeRegExp(host)}/`, "g"), `${OTHER_SITES_BASE_URL}/${host}/`),
    markup,
  );

const mapBase64 = (code: string, change: (text: string) => string) =>
  Buffer.from(change(Buffer.from(code, "base64").toString("utf8")), "utf8").toString("base64");

/** The same for a whole answer, in which such markup is hidden in Base64. */
export const rewriteEncodedEmbeds = (answer: string, settings: Settings) =>
  answer
    .replace(
      /"embed-js":"([^"]+)"/g,
      (_, code: string) => `"embed-js":"${mapBase64(code, (markup) => rewriteEmbedUrls(markup, settings))}"`,
    )
    .replace(/"embed-url":"([^"]+)"/g, (_, address: string) => `"embed-url":"${rewriteEmbedUrls(address, settings)}"`);

const script = (text: string) => () => new Response(text, { headers: { "content-type": "text/javascript" } });

/** Inside the story's page, which has no letters of its own to lend. */
const hindiFontScript = `
document.fonts.add(new FontFace("hindi", "url(" + new URL("/hindi.ttf", document.currentScript.src) + ")"));`;

/** Draws its bars one after the other, long after the page is there. */
const lateCharts = `${hindiFontScript}
for (const place of document.querySelectorAll("[data-chart]")) {
  const [title, ...bars] = place.dataset.chart.split("|");
  const line = (html) => { const row = document.createElement("div"); row.innerHTML = html; place.append(row); };
  place.style.cssText = "font: 15px/1.5 sans-serif, hindi; color: #222; background: #fff; padding: 12px";
  setTimeout(() => {
    line("<b>" + title + "</b>");
    bars.forEach((bar, i) => setTimeout(() => {
      const [name, value, share] = bar.split("=");
      line('<div style="margin-top:10px">' + name + '<b style="float:right">' + value + '</b></div>' +
        '<div style="height:14px;background:#c8102e;width:' + share + '%"></div>');
    }, 350 * i));
  }, 2500);
}`;

const posts = `${hindiFontScript}
for (const post of document.querySelectorAll(".twitter-tweet")) {
  post.style.cssText = "font: 17px/1.45 sans-serif, hindi; color: #111; background: #fff; margin: 0; padding: 16px; border: 1px solid #d4dbe0; border-radius: 12px";
  const row = document.createElement("div");
  row.textContent = "♡ 41    ⟲ 6    Reply";
  row.style.cssText = "color: #56646f; margin-top: 12px; font-size: 14px";
  post.append(row);
}`;

const style = `
  @font-face { font-family: hindi; src: url("/hindi.ttf") }
  body { margin: 0; padding: 16px; font: 16px/1.5 sans-serif, hindi; color: #222; background: #fff }
  button { display: block; width: 100%; margin: 8px 0; padding: 12px; font: inherit; text-align: left; background: #fff; border: 1px solid #bbb; border-radius: 8px }
  .right { background: #d9f0d3 } .wrong { background: #f6d5d5 }
  li { display: flex; gap: 12px; align-items: center; padding: 10px 0; border-bottom: 1px solid #eee } ul { padding: 0 } li button { width: 56px; text-align: center }
`;

const quizzes = {
  bridge: { asked: "Two cables, eleven planks, and a gap. Is this a bridge?", answers: ["Yes", "No", "Ask the goat"] },
  talab: { asked: "गड्ढा सूखा है, पास में बोर्ड लगा है। यह तालाब है?", answers: ["हाँ, बोर्ड देखिए", "नहीं", "बारिश में पूछिए"] },
};

const quiz = ({ params: { id = "" } }: Call) => {
  const { asked, answers } = quizzes[id === "talab" ? "talab" : "bridge"];
  const buttons = answers.map((answer) => `<button>${answer}</button>`).join("");
  return htmlResponse({
    title: "Quiz",
    style,
    body: `<b>${asked}</b>${buttons}<script>
      for (const button of document.querySelectorAll("button"))
        button.onclick = () => (button.className = button.nextElementSibling?.tagName === "BUTTON" ? "wrong" : "right");
    </script>`,
  });
};

const sounds = ({ params: { album = "" } }: Call) => {
  const names = decodeURIComponent(album).split("+");
  const rows = names.map(
    (name, i) =>
      `<li><button aria-label="Play"><svg viewBox="0 0 20 20" width="18"><path d="M4 2l13 8-13 8z"/></svg></button>${name}<small>0:${20 + i * 3}</small></li>`,
  );
  return htmlResponse({
    title: names[0] ?? "",
    style,
    body: `<ul>${rows.join("")}</ul><script>
      let context;
      const play = (i) => {
        context ??= new AudioContext();
        for (let step = 0; step < 12; step++) {
          const tone = context.createOscillator(), volume = context.createGain(), at = context.currentTime + step * 0.32;
          tone.frequency.value = 110 + i * 23 + (step % 3) * 7;
          volume.gain.setValueAtTime(0.2, at); volume.gain.exponentialRampToValueAtTime(0.001, at + 0.25);
          tone.connect(volume).connect(context.destination); tone.start(at); tone.stop(at + 0.3);
        }
      };
      document.querySelectorAll("button").forEach((button, i) => (button.onclick = () => play(i)));
    </script>`,
  });
};

/** What is behind the addresses in stories' embeds. */
export const embeds = (settings: Settings): Routes => {
  const film = ({ params: { id = "" }, query }: Call) =>
    Response.redirect(`${settings.VIDEO_PLAYER_BASE_URL}/embed/${id}?${new URLSearchParams(query)}`);
  return {
    "GET /www.youtube.com/embed/:id": film,
    "GET /player.vimeo.com/video/:id": film,
    "GET /www.dailymotion.com/embed/video/:id": film,
    "GET /charts.example.com/late.js": script(lateCharts),
    "GET /charts.example.com/legal-fund/:ground": fundChart,
    "GET /charts.example.com/never.js": () => new Promise<Response>(() => undefined),
    "GET /platform.twitter.com/widgets.js": script(posts),
    "GET /quiz.example.com/riddle/:id": quiz,
    "GET /sounds.example.com/player/:album": sounds,
    "GET /hindi.ttf": () => Response.redirect(`${settings.BASE_URL}/fonts/hindi.ttf`),
  };
};
