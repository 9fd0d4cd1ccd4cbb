import { cleanHtml } from "./cleanHtml";

const url = "https://kestoria.example/2026/land/delta";
const buildPage = (headline: string, paragraph: string) => `<!doctype html><title>${headline} | Kestoria</title>
<script>document.write("<p>")</script>
<nav class="menu"><ul><li><a href="/">Front page</a><li><a href="/shop">Shop</a></ul></nav>
<main><article><h1>${headline}</h1>${`<p>${paragraph}<p>${paragraph}`.repeat(6)}<p>See <a href="/2026/next?a=1&b=2">the next part</a><br>here.
</article><aside class="sidebar related"><h2>Most read</h2><a href="/x">Another story</a></aside></main>
<footer class="footer">Newsletter <button>Send</button></footer>`;

test.each([
  ["The river & its <i>delta</i>", "The dam keeps the soil, the river keeps the dam, and the fields wait for both."],
  ["नदी और उसका डेल्टा", "बांध मिट्टी को रोक लेता है, नदी बांध को भरती है, और खेत दोनों का इंतज़ार करते हैं।"],
])("extracts the article “%s”", async (headline, paragraph) => {
  const globals = Object.keys(globalThis);
  const { content = "" } = (await cleanHtml(buildPage(headline, paragraph), url)) ?? {};
  expect(content?.split(paragraph)).toHaveLength(13);
  expect(content).toContain('href="https://kestoria.example/2026/next?a=1&amp;b=2"');
  for (const removedText of ["Front page", "Most read", "Send", "document", "<h1"])
    expect(content).not.toContain(removedText);
  expect(content).not.toContain(headline.slice(0, 8));
  expect(Object.keys(globalThis)).toEqual(globals);
});

test("returns null for a page without text", async () => {
  expect(await cleanHtml("<title>Nothing</title><script>1</script>", url)).toBeNull();
});
