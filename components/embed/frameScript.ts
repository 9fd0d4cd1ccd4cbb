/**
 * Script for embedded pages. Reports when the page has content, and its height whenever that changes. Some pages grow
 * whenever their frame grows. To avoid an endless loop, only the first three of these increases are reported.
 */
export const frameScript = `(function () {
  var hasContent = false, reportedHeight = 0, reportedWidth = innerWidth, growthReports = 0, resizeTimer;

  function send(message) {
    window.ReactNativeWebView.postMessage(JSON.stringify(message));
  }
  function isRendered(body) {
    return document.readyState === "complete" || body.innerText.trim() || body.querySelector("img, svg, canvas");
  }
  function checkPage(trigger) {
    var body = document.body;
    var height = Math.ceil(Math.max(body.scrollHeight, body.offsetHeight, document.documentElement.offsetHeight));
    if (!height) return;
    if (!hasContent && isRendered(body)) {
      hasContent = true;
      send({ type: "shown" });
    }
    var isRotated = innerWidth !== reportedWidth;
    if (isRotated) growthReports = 0;
    var isLoopPossible = resizeTimer || trigger === "timer";
    if (height === reportedHeight || (isLoopPossible && height > reportedHeight && ++growthReports > 3)) return;
    reportedHeight = height;
    reportedWidth = innerWidth;
    send({ type: "setHeight", height: height, isRotated: isRotated });
  }

  addEventListener("resize", function () {
    clearTimeout(resizeTimer);
    resizeTimer = setTimeout(function () { resizeTimer = undefined; }, 300);
  });
  addEventListener("load", checkPage, true);
  addEventListener("error", function (event) {
    if (event.target.tagName === "SCRIPT") send({ type: "failed" });
  }, true);
  if (window.ResizeObserver) new ResizeObserver(checkPage).observe(document.body);
  // Browsers don't run the ResizeObserver of a page that is outside of the screen.
  for (var second = 1; second <= 10; second++) setTimeout(checkPage, 1000 * second, "timer");
  checkPage();
})(); true;`;
