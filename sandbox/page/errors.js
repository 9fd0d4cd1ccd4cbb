// Run before the app while somebody works on its code: what went wrong stands over the phone until a click.
addEventListener("error", ({ error, message }) => {
  if (!error) return; // a browser's own remark
  const note = document.querySelector("#errors") ?? document.body.appendChild(document.createElement("pre"));
  note.id = "errors";
  note.style.cssText = `
    position: fixed; inset: auto 0 0; z-index: 9999; max-height: 60%; overflow: auto; margin: 0; padding: 16px;
    background: #7f1d1d; color: #fff; font: 13px/1.5 monospace; white-space: pre-wrap`;
  note.append(`${message}\n`);
  note.onclick = () => note.remove();
});
