// Run before the app while somebody works on its code: what went wrong stands over the phone until a click.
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
  addEventListener("error", ({ error }) => error && show(error)); // without one it is a browser's own remark

  // What a safety net has caught reaches the console alone.
  const log = console.error;
  console.error = (...said) => {
    said.filter((part) => part instanceof Error).forEach(show);
    log(...said);
  };
}
