// Runs before the app when it comes from the development server. Shows errors over the app until they are clicked.
{
  const show = ({ name, message }) => {
    const note = document.querySelector("#errors") ?? document.body.appendChild(document.createElement("pre"));
    note.id = "errors";
    note.style.cssText = `
      position: fixed; inset: auto 0 0; z-index: 9999; max-height: 60%; overflow: auto; margin: 0; padding: 16px;
      background: #7f1d1d; color: #fff; font: 13px/1.5 monospace; white-space: pre-wrap`;
    note.append(`${name}: ${message}\n`);
    note.onclick = () => note.remove();
  };
  addEventListener("error", ({ error }) => error && show(error)); // browser warnings come without an error

  // Errors caught by an error boundary are only logged to the console.
  const log = console.error;
  console.error = (...logged) => {
    logged.filter((part) => part instanceof Error).forEach(show);
    log(...logged);
  };
}
