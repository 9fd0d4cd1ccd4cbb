// Runs before the app if a development server provides it. Shows errors over the app until they are clicked.
{
  const showError = ({ name, message }) => {
    const overlay = document.querySelector("#errors") ?? document.body.appendChild(document.createElement("pre"));
    overlay.id = "errors";
    overlay.style.cssText = `
      position: fixed; inset: auto 0 0; z-index: 9999; max-height: 60%; overflow: auto; margin: 0; padding: 16px;
      background: #7f1d1d; color: #fff; font: 13px/1.5 monospace; white-space: pre-wrap`;
    overlay.append(`${name}: ${message}\n`);
    overlay.onclick = () => overlay.remove();
  };
  addEventListener("error", ({ error }) => error && showError(error)); // browser warnings come without an error

  // Errors caught by an error boundary are only logged to the console.
  const logError = console.error;
  console.error = (...args) => {
    args.filter((arg) => arg instanceof Error).forEach(showError);
    logError(...args);
  };
}
