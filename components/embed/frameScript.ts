/**
 * Runs in an embedded page. Tells once that there is something to see, and how high it is, again while it builds
 * itself. Some pages are always higher than their frame: what grows with it is followed a few times only.
 */
export const frameScript = `(function () {
  var isSeen = false, told = 0, echoes = 0, width = innerWidth, moves;

  function tell(message) {
    window.ReactNativeWebView.postMessage(JSON.stringify(message));
  }
  function look() {
    var body = document.body;
    var height = Math.ceil(Math.max(body.scrollHeight, body.offsetHeight, document.documentElement.offsetHeight));
    if (!height) return;
    if (!isSeen && (document.readyState === "complete" || body.innerText.trim() || body.querySelector("img, svg, canvas"))) {
      isSeen = true;
      tell({ type: "shown" });
    }
    if (height === told || (moves && height > told && ++echoes > 3)) return;
    told = height;
    tell({ type: "setHeight", height: height });
  }

  addEventListener("resize", function () {
    if (innerWidth !== width) echoes = 0; // the phone was turned
    width = innerWidth;
    clearTimeout(moves);
    moves = setTimeout(function () { moves = undefined; }, 300);
  });
  addEventListener("load", look, true);
  addEventListener("error", function (event) {
    if (event.target.tagName === "SCRIPT") tell({ type: "failed" });
  }, true);
  if (window.ResizeObserver) new ResizeObserver(look).observe(document.body);
  look();
})(); true;`;
