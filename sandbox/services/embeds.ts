import { escapeRegExp } from "../server/createRouter";
import { htmlResponse } from "../server/responses";
import type { ServiceRequest, Routes, AppSettings } from "../server/service";
import { handleFundChartPage } from "./fundChart";

/** Hosts whose pages and scripts are embedded in stories. The sandbox serves them at "/<host>/…". */
const embeddedHosts = [
  "charts.example.com",
  "e.infogram.com",
  "platform.twitter.com",
  "player.vimeo.com",
  "quiz.example.com",
  "sounds.example.com",
  "www.dailymotion.com",
  "www.youtube.com",
];

/** Replaces the URLs in embedded markup with those of the sandbox. */
export const rewriteEmbedUrls = (markup: string, { OTHER_SITES_BASE_URL }: AppSettings) =>
  embeddedHosts.reduce(
    (result, host) =>
      result.replace(new RegExp(`(https:)?//${escapeRegExp(host)}/`, "g"), `${OTHER_SITES_BASE_URL}/${host}/`),
    markup,
  );

/** Decodes a text, changes it with `edit`, and encodes it again. */
const editBase64Text = (encoded: string, edit: (text: string) => string) =>
  Buffer.from(edit(Buffer.from(encoded, "base64").toString("utf8")), "utf8").toString("base64");

/**
 * Replaces the URLs of the embeds in a JSON response with those of the sandbox. The markup of embeds is Base64-encoded.
 */
export const rewriteEncodedEmbeds = (json: string, settings: AppSettings) =>
  json
    .replace(
      /"embed-js":"([^"]+)"/g,
      (_, encoded: string) => `"embed-js":"${editBase64Text(encoded, (markup) => rewriteEmbedUrls(markup, settings))}"`,
    )
    .replace(/"embed-url":"([^"]+)"/g, (_, url: string) => `"embed-url":"${rewriteEmbedUrls(url, settings)}"`);

const createScriptHandler = (text: string) => () =>
  new Response(text, { headers: { "content-type": "text/javascript" } });

/** JavaScript that adds a Hindi font to the page that contains the embed. */
const fontLoaderScript = `
document.fonts.add(new FontFace("hindi", "url(" + new URL("/hindi.ttf", document.currentScript.src) + ")"));`;

/** Renders charts. Their bars appear one by one, starting 2.5 seconds after the script has loaded. */
const delayedChartScript = `${fontLoaderScript}
for (const container of document.querySelectorAll("[data-chart]")) {
  const [title, ...bars] = container.dataset.chart.split("|");
  const addRow = (html) => { const row = document.createElement("div"); row.innerHTML = html; container.append(row); };
  container.style.cssText = "font: 15px/1.5 sans-serif, hindi; color: #222; background: #fff; padding: 12px";
  setTimeout(() => {
    addRow("<b>" + title + "</b>");
    bars.forEach((bar, i) => setTimeout(() => {
      const [name, value, share] = bar.split("=");
      addRow('<div style="margin-top:10px">' + name + '<b style="float:right">' + value + '</b></div>' +
        '<div style="height:14px;background:#c8102e;width:' + share + '%"></div>');
    }, 350 * i));
  }, 2500);
}`;

const socialPostScript = `${fontLoaderScript}
for (const post of document.querySelectorAll(".twitter-tweet")) {
  post.style.cssText = "font: 17px/1.45 sans-serif, hindi; color: #111; background: #fff; margin: 0; padding: 16px; border: 1px solid #d4dbe0; border-radius: 12px";
  const row = document.createElement("div");
  row.textContent = "♡ 41    ⟲ 6    Reply";
  row.style.cssText = "color: #56646f; margin-top: 12px; font-size: 14px";
  post.append(row);
}`;

const embedStyle = `
  @font-face { font-family: hindi; src: url("/hindi.ttf") }
  body { margin: 0; padding: 16px; font: 16px/1.5 sans-serif, hindi; color: #222; background: #fff }
  button { display: block; width: 100%; margin: 8px 0; padding: 12px; font: inherit; text-align: left; background: #fff; border: 1px solid #bbb; border-radius: 8px }
  .right { background: #d9f0d3 } .wrong { background: #f6d5d5 }
  li { display: flex; gap: 12px; align-items: center; padding: 10px 0; border-bottom: 1px solid #eee } ul { padding: 0 } li button { width: 56px; text-align: center }
`;

const quizzes = {
  bridge: {
    question: "Two cables, eleven planks, and a gap. Is this a bridge?",
    answers: ["Yes", "No", "Ask the goat"],
  },
  talab: { question: "गड्ढा सूखा है, पास में बोर्ड लगा है। यह तालाब है?", answers: ["हाँ, बोर्ड देखिए", "नहीं", "बारिश में पूछिए"] },
};

const handleQuizPage = ({ params: { id = "" } }: ServiceRequest) => {
  const { question, answers } = quizzes[id === "talab" ? "talab" : "bridge"];
  const buttons = answers.map((answer) => `<button>${answer}</button>`).join("");
  return htmlResponse({
    title: "Quiz",
    style: embedStyle,
    body: `<b>${question}</b>${buttons}<script>
      for (const button of document.querySelectorAll("button"))
        button.onclick = () => (button.className = button.nextElementSibling?.tagName === "BUTTON" ? "wrong" : "right");
    </script>`,
  });
};

const handleSoundPlayerPage = ({ params: { album = "" } }: ServiceRequest) => {
  const trackNames = decodeURIComponent(album).split("+");
  const rows = trackNames.map(
    (name, i) =>
      `<li><button aria-label="Play"><svg viewBox="0 0 20 20" width="18"><path d="M4 2l13 8-13 8z"/></svg></button>${name}<small>0:${20 + i * 3}</small></li>`,
  );
  return htmlResponse({
    title: trackNames[0] ?? "",
    style: embedStyle,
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

/** Serves the pages and scripts that stories embed. */
export const createEmbedRoutes = (settings: AppSettings): Routes => {
  const redirectToPlayer = ({ params: { id = "" }, query }: ServiceRequest) =>
    Response.redirect(`${settings.VIDEO_PLAYER_BASE_URL}/embed/${id}?${new URLSearchParams(query)}`);
  return {
    "GET /www.youtube.com/embed/:id": redirectToPlayer,
    "GET /player.vimeo.com/video/:id": redirectToPlayer,
    "GET /www.dailymotion.com/embed/video/:id": redirectToPlayer,
    "GET /charts.example.com/late.js": createScriptHandler(delayedChartScript),
    "GET /charts.example.com/legal-fund/:theme": handleFundChartPage,
    "GET /charts.example.com/never.js": () => new Promise<Response>(() => undefined),
    "GET /platform.twitter.com/widgets.js": createScriptHandler(socialPostScript),
    "GET /quiz.example.com/riddle/:id": handleQuizPage,
    "GET /sounds.example.com/player/:album": handleSoundPlayerPage,
    "GET /hindi.ttf": () => Response.redirect(`${settings.BASE_URL}/fonts/hindi.ttf`),
  };
};
