import { readFile } from "node:fs/promises";
import { join } from "node:path";

import { documents } from "../../content/desk/documents";
import { webPage } from "../../server/answers";
import type { Call } from "../../server/service";

const hindiFont = join(
  __dirname, // not resolved as a module: the loader of TypeScript adds a query to what it finds
  "../../../node_modules/@expo-google-fonts/noto-sans-devanagari/400Regular/NotoSansDevanagari_400Regular.ttf",
);

export const style = `
  @font-face { font-family: "Noto Sans Devanagari"; src: url("/fonts/hindi.ttf") }
  :root { color-scheme: light dark; font: 17px/1.6 Georgia, "Noto Sans Devanagari", serif }
  body { max-width: 34rem; margin: 0 auto; padding: 1.5rem 1.25rem 3rem }
  h1 { font-size: 1.6rem; line-height: 1.25 } td { padding: .5rem 1rem .5rem 0; border-top: 1px solid #8884 } td + td { text-align: right; padding: 0 }
  table { width: 100%; border-collapse: collapse } img { width: 100% } textarea, button { font: inherit; width: 100%; box-sizing: border-box; padding: .7rem }
`;

export const page = (title: string, body: string, language?: "en" | "hi") => () =>
  webPage({ title, style, body: `<h1>${title}</h1>${body}`, language });

/** Pages of the outlet's website that its menu links to. */
export const pages = {
  "GET /how-we-are-funded": page(
    "How we are funded",
    `<p>Readers pay for this newsroom. We carry no advertising, so nobody can take theirs away.</p>
<table><tr><td>Subscriptions</td><td>71 %</td></tr><tr><td>Stories that readers funded</td><td>19 %</td></tr><tr><td>The shop</td><td>6 %</td></tr><tr><td>Gifts</td><td>4 %</td></tr></table>
<p>Whoever gives more than two thousand rupees is named below the story they paid for. They read it when you do.</p>`,
  ),
  "GET /hindi/hamara-kharch": page(
    "हमारा खर्च कौन उठाता है",
    `<p>यह न्यूज़रूम पाठकों के पैसे से चलता है। हम विज्ञापन नहीं लेते, इसलिए कोई उन्हें बंद करने की धमकी भी नहीं दे सकता।</p>
<table><tr><td>सब्सक्रिप्शन</td><td>71 %</td></tr><tr><td>पाठकों के योगदान से बनी खबरें</td><td>19 %</td></tr><tr><td>स्टोर</td><td>6 %</td></tr><tr><td>गिफ्ट</td><td>4 %</td></tr></table>`,
    "hi",
  ),
  "GET /podcast": page(
    "Our podcasts",
    "<p>A new episode every weekday, in English or Hindi. In the app you can save them for the way to work.</p>",
  ),
  "GET /newsroom-evenings": page(
    "Newsroom evenings",
    "<p>On the last Friday of every month our reporters tell how a story was made, and take your questions until the tea runs out.</p>",
  ),
  "GET /get-the-app": page(
    "Kestoria on your phone",
    "<p>Stories, podcasts and the people who make them, in English and Hindi. The app is in the store of your phone.</p>",
  ),
  "GET /open-positions": page(
    "Work with us",
    `<p>Thirty people make Kestoria, from nine towns. These places are free. Write to us also when yours isn’t among them.</p>
<h2>Reporter, coast and fisheries</h2><p>Full time, from Kochi or Ratnagiri. You speak the language of the harbour you write about, and know when its boats come in.</p>
<h2>Sound editor, podcasts</h2><p>Four days a week, from anywhere with a quiet room. You cut a good interview without anybody hearing where.</p>
<h2>Hindi desk, sub-editor</h2><p>Full time, Delhi. You can tell why a sentence is long, and usually make two of it.</p>
<h2>How to apply</h2><p>Send one page about yourself and one piece of work that you would show your grandmother. We answer within two weeks, also when the answer is no.</p>`,
  ),
  "GET /forms/what-to-report": page(
    "What should we look into?",
    `<p>Tell us what you see where you live. An editor reads every answer.</p>
<form method="post"><p><textarea name="answer" rows="6" required aria-label="Your answer"></textarea></p><button>Send</button></form>`,
  ),
  "POST /forms/what-to-report": page("Thank you", "<p>An editor will read it this week.</p>"),

  /** Documents that come with stories. */
  "GET /files/:name": async ({ params: { name = "" } }: Call) => {
    const isDocument = Object.values(documents).some((file) => `${file}.pdf` === name);
    if (!isDocument) return new Response("No such file\n", { status: 404 });
    const bytes = await readFile(join(__dirname, "../../documents/files", name));
    return new Response(bytes, { headers: { "content-type": "application/pdf" } });
  },

  "GET /fonts/hindi.ttf": async () =>
    new Response(await readFile(hindiFont), { headers: { "content-type": "font/ttf" } }),
};
