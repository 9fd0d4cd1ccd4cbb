import { toCampaignClickEvent, toPushClickEvent } from "/engagement.js";
import { remoteControl } from "/remote.js";

const control = remoteControl(location.href);
const byId = (id) => document.getElementById(id);
const phone = byId("phone");

/** Creates an element. Strings are added as text, never as HTML. */
function make(name, { on = {}, ...properties } = {}, ...children) {
  const element = Object.assign(document.createElement(name), properties);
  for (const [event, handler] of Object.entries(on)) element.addEventListener(event, handler);
  element.append(...children);
  return element;
}

let statusTimer;
function showStatus(text) {
  byId("said").textContent = text;
  clearTimeout(statusTimer);
  statusTimer = setTimeout(() => (byId("said").textContent = ""), 1800);
}

async function copy(text) {
  await navigator.clipboard.writeText(text);
  showStatus(`Copied ${text}`);
}

const copyButton = (text, className = "") =>
  make("button", { className: `copy ${className}`, title: "Copy", on: { click: () => copy(text) } }, text);

function openApp(link) {
  phone.src = link ? `/app?${new URLSearchParams({ link })}` : "/app";
}

/** Restarts the app in a situation. Closes it before changing its storage, or it would overwrite the changes. */
async function start(situation) {
  const closed = new Promise((done) => phone.addEventListener("load", done, { once: true }));
  phone.src = "about:blank";
  await closed;
  const { storage, link } = await control.enter(situation);
  localStorage.clear();
  for (const [key, value] of Object.entries(storage)) localStorage.setItem(key, value);
  openApp(link);
}

/** Opens the component gallery. Skips onboarding and login, because links only open after them. */
function openKit() {
  localStorage.setItem("isSkipped", "true");
  openApp("kestoriaapp://?routeName=Kit");
}

const networks = {
  online: { offline: false, delay: 0 },
  slow: { offline: false, delay: 2500 },
  offline: { offline: true, delay: 0 },
};

byId("network").addEventListener("change", ({ target }) => control.network(networks[target.value]));
byId("platform").addEventListener("change", async ({ target }) => {
  await control.platform(target.value);
  await refresh();
  openApp();
});
byId("orientation").addEventListener("change", async ({ target }) => {
  await control.orientation(target.value);
  await refresh();
});
byId("open").addEventListener("submit", (event) => {
  event.preventDefault();
  const link = byId("link").value.trim();
  if (event.submitter.value === "start") openApp(link);
  else phone.contentWindow.postMessage({ link }, location.origin);
});

let messages = [];
/** Size of the device, as it is held. */
let frame;

/** The message that tells the app about a tapped notification, by sender. */
const taps = {
  message: (message) => ({ message }),
  push: (message) => ({
    engagement: toPushClickEvent(message, document.querySelector("[name=platform]:checked").value),
  }),
  campaign: (message) => ({ engagement: toCampaignClickEvent(message) }),
};

/** The open app doesn't show every message, and the engagement SDK shows its own. */
const updateDeliverButton = () => {
  const isShown = byId("sender").value === "message" && !messages[byId("kind").value].isOnlyOutside;
  byId("deliver").disabled = !isShown;
};
byId("sender").addEventListener("change", updateDeliverButton);
byId("kind").addEventListener("change", updateDeliverButton);
byId("message").addEventListener("submit", async (event) => {
  event.preventDefault();
  const { message } = messages[byId("kind").value];
  const tap = taps[byId("sender").value](message);
  const [[name, value]] = Object.entries(tap);
  if (event.submitter.value === "start") phone.src = `/app?${new URLSearchParams({ [name]: JSON.stringify(value) })}`;
  else if (event.submitter.value === "tap") phone.contentWindow.postMessage(tap, location.origin);
  else if (!(await control.deliver(message))) showStatus("Not sent: log in and allow notifications first");
});
byId("allowed").addEventListener("change", async ({ target }) => {
  await control.allowMessages(target.checked);
  openApp();
});

function emailRow({ to, subject, code, link }) {
  const action = code
    ? copyButton(code, "code")
    : link && make("button", { on: { click: () => openApp(link) } }, "Open");
  return make("li", {}, make("span", {}, subject, make("small", {}, to)), action ?? "");
}

const chargeRow = ({ id, description, price, provider, reader, isFulfilled }) =>
  make(
    "li",
    {},
    make("span", {}, description, make("small", {}, [reader, provider, id].filter(Boolean).join(" · "))),
    make("strong", {}, isFulfilled ? price : `${price}, not delivered yet`),
  );

const attributesOf = (attributes) =>
  Object.entries(attributes)
    .map(([name, value]) => `${name}: ${value}`)
    .join(", ");

const eventRow = ({ service, name, attributes }) =>
  make("li", {}, name, make("small", {}, [service, attributesOf(attributes)].filter(Boolean).join(" · ")));

/** Shows the newest item first. */
const list = (id, items, emptyText) =>
  byId(id).replaceChildren(...(items.length ? items.reverse() : [make("li", { className: "none" }, emptyText)]));

/** Rows by request id. Reused, so that expanded rows stay expanded. */
const rows = new Map();

function row(request) {
  const details = make("pre");
  const status = make("span");
  const open = async ({ target }) => {
    if (!target.open) return;
    const { query, headers, body } = (await control.request(request.id)) ?? {};
    details.textContent = JSON.stringify({ query, headers, body }, null, 2);
  };
  const parts = ["service", "method", "path"].map((name) =>
    make("span", { className: name, title: request[name] }, request[name]),
  );
  const element = make(
    "li",
    {},
    make("details", { on: { toggle: open } }, make("summary", {}, ...parts, status), details),
  );
  return { element, status };
}

function showRequests(requests) {
  const list = byId("requests");
  const shown = new Set(requests.map(({ id }) => id));
  for (const [id, { element }] of rows) {
    if (shown.has(id)) continue;
    element.remove();
    rows.delete(id);
  }
  for (const request of requests) {
    if (!rows.has(request.id)) {
      rows.set(request.id, row(request));
      list.prepend(rows.get(request.id).element);
    }
    const { status } = rows.get(request.id);
    status.textContent = request.status ?? "…";
    status.className = request.status >= 400 ? "failed" : "";
  }
  list.dataset.empty = String(!requests.length);
}

async function refresh() {
  const { network, platform, orientation, allowsMessages, emails, charges, events, requests } =
    await control.overview();
  const chosen = network.offline ? "offline" : network.delay ? "slow" : "online";
  document.querySelector(`[value=${chosen}]`).checked = true;
  document.querySelector(`[value=${platform}]`).checked = true;
  document.querySelector(`[value=${orientation}]`).checked = true;
  const { width, height } = devices[platform];
  frame = orientation === "landscape" ? { width: height, height: width } : { width, height };
  fit();
  byId("allowed").checked = allowsMessages;
  list("emails", emails.map(emailRow), "Emails from the app appear here, such as login codes and gifted stories.");
  list("charges", charges.map(chargeRow), "No payments yet");
  list("events", events.map(eventRow), "Analytics events appear here as you use the app.");
  showRequests(requests);
}

/** Refreshes the panel when the sandbox reports a change, at most once every 120 ms. */
function watch() {
  let due = 0;
  const socket = new WebSocket(`ws://${location.host}/control/watch`);
  socket.onmessage = () => {
    due ||= setTimeout(() => {
      due = 0;
      void refresh();
    }, 120);
  };
  socket.onclose = () => setTimeout(watch, 1000);
}

/** Scales the device down to the space that the window has for it, which is beside the panel in wide windows. */
function fit() {
  const { style } = document.documentElement;
  style.setProperty("--width", `${frame.width}px`);
  style.setProperty("--height", `${frame.height}px`);
  const usedWidth = innerWidth < 960 ? 48 : 48 + 56 + 460;
  const scale = Math.min(1, (innerHeight - 32) / (frame.height + 20), (innerWidth - usedWidth) / (frame.width + 20));
  style.setProperty("--fit", String(scale));
}

const { devices, readers, situations, messages: samples } = await (await fetch("/panel.json")).json();
await refresh();
openApp();
addEventListener("resize", fit);
watch();

byId("situations").append(...situations.map((name) => make("button", { on: { click: () => start(name) } }, name)));
byId("situations").append(
  make("button", { title: "Every shared component in every state", on: { click: openKit } }, "Components"),
);
messages = samples;
byId("kind").append(
  ...["en", "hi"].map((language) =>
    make(
      "optgroup",
      { label: language === "hi" ? "Hindi" : "English" },
      ...samples.flatMap((sample, value) =>
        sample.language === language ? [make("option", { value }, sample.name)] : [],
      ),
    ),
  ),
);
byId("readers").append(
  ...readers.map(({ accountType, email, password }) =>
    make(
      "tr",
      {},
      make("td", { className: "accountType" }, accountType),
      make("td", {}, copyButton(email)),
      make("td", {}, copyButton(password)),
    ),
  ),
);
