import { toCampaignClickEvent, toPushClickEvent } from "/engagement.js";
import { remoteControl } from "/remote.js";

const control = remoteControl(location.href);
const byId = (id) => document.getElementById(id);
const phone = byId("phone");

/** Creates an element. Strings are added as text, never as HTML. */
function createElement(name, { on = {}, ...properties } = {}, ...children) {
  const element = Object.assign(document.createElement(name), properties);
  for (const [event, handler] of Object.entries(on)) element.addEventListener(event, handler);
  element.append(...children);
  return element;
}

let statusTimer;
function showStatus(text) {
  byId("status").textContent = text;
  clearTimeout(statusTimer);
  statusTimer = setTimeout(() => (byId("status").textContent = ""), 1800);
}

async function copy(text) {
  await navigator.clipboard.writeText(text);
  showStatus(`Copied ${text}`);
}

const createCopyButton = (text, className = "") =>
  createElement("button", { className: `copy ${className}`, title: "Copy", on: { click: () => copy(text) } }, text);

function openApp(link) {
  phone.src = link ? `/app?${new URLSearchParams({ link })}` : "/app";
}

/** Restarts the app in a scenario. Closes the app before changing its storage, or it would overwrite the changes. */
async function startScenario(scenario) {
  const closed = new Promise((resolve) => phone.addEventListener("load", resolve, { once: true }));
  phone.src = "about:blank";
  await closed;
  const { storage, link } = await control.enter(scenario);
  localStorage.clear();
  for (const [key, value] of Object.entries(storage)) localStorage.setItem(key, value);
  openApp(link);
}

/** Opens the component gallery. Skips onboarding and login, because links only open after them. */
function openComponentGallery() {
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
/** Width and height of the device in its current orientation. */
let deviceSize;

/** Functions that create the message to the app when a notification is tapped, by sender. */
const createTapMessage = {
  message: (message) => ({ message }),
  push: (message) => ({
    engagement: toPushClickEvent(message, document.querySelector("[name=platform]:checked").value),
  }),
  campaign: (message) => ({ engagement: toCampaignClickEvent(message) }),
};

/** Disables the "Send" button for notifications that the sandbox can't show in the open app. */
const updateDeliverButton = () => {
  const canDeliver = byId("sender").value === "message" && !messages[byId("kind").value].isOnlyOutside;
  byId("deliver").disabled = !canDeliver;
};
byId("sender").addEventListener("change", updateDeliverButton);
byId("kind").addEventListener("change", updateDeliverButton);
byId("message").addEventListener("submit", async (event) => {
  event.preventDefault();
  const { message } = messages[byId("kind").value];
  const tapMessage = createTapMessage[byId("sender").value](message);
  const [[name, value]] = Object.entries(tapMessage);
  if (event.submitter.value === "start") phone.src = `/app?${new URLSearchParams({ [name]: JSON.stringify(value) })}`;
  else if (event.submitter.value === "tap") phone.contentWindow.postMessage(tapMessage, location.origin);
  else if (!(await control.deliver(message))) showStatus("Not sent: log in and allow notifications first");
});
byId("allowed").addEventListener("change", async ({ target }) => {
  await control.allowPushNotifications(target.checked);
  openApp();
});

function createEmailRow({ to, subject, code, link }) {
  const action = code
    ? createCopyButton(code, "code")
    : link && createElement("button", { on: { click: () => openApp(link) } }, "Open");
  return createElement("li", {}, createElement("span", {}, subject, createElement("small", {}, to)), action ?? "");
}

const createChargeRow = ({ id, description, price, provider, userEmail, isFulfilled }) =>
  createElement(
    "li",
    {},
    createElement(
      "span",
      {},
      description,
      createElement("small", {}, [userEmail, provider, id].filter(Boolean).join(" · ")),
    ),
    createElement("strong", {}, isFulfilled ? price : `${price}, not delivered yet`),
  );

const formatAttributes = (attributes) =>
  Object.entries(attributes)
    .map(([name, value]) => `${name}: ${value}`)
    .join(", ");

const createEventRow = ({ service, name, attributes }) =>
  createElement(
    "li",
    {},
    name,
    createElement("small", {}, [service, formatAttributes(attributes)].filter(Boolean).join(" · ")),
  );

/** Shows a list, newest item first. */
const showList = (id, items, emptyText) =>
  byId(id).replaceChildren(
    ...(items.length ? items.reverse() : [createElement("li", { className: "none" }, emptyText)]),
  );

/** Rows by request id. Reused, so that expanded rows stay expanded. */
const requestRows = new Map();

function createRequestRow(request) {
  const details = createElement("pre");
  const status = createElement("span");
  const loadDetails = async ({ target }) => {
    if (!target.open) return;
    const { query, headers, body } = (await control.request(request.id)) ?? {};
    details.textContent = JSON.stringify({ query, headers, body }, null, 2);
  };
  const columns = ["service", "method", "path"].map((name) =>
    createElement("span", { className: name, title: request[name] }, request[name]),
  );
  const element = createElement(
    "li",
    {},
    createElement(
      "details",
      { on: { toggle: loadDetails } },
      createElement("summary", {}, ...columns, status),
      details,
    ),
  );
  return { element, status };
}

function showRequests(requests) {
  const list = byId("requests");
  const shownIds = new Set(requests.map(({ id }) => id));
  for (const [id, { element }] of requestRows) {
    if (shownIds.has(id)) continue;
    element.remove();
    requestRows.delete(id);
  }
  for (const request of requests) {
    if (!requestRows.has(request.id)) {
      requestRows.set(request.id, createRequestRow(request));
      list.prepend(requestRows.get(request.id).element);
    }
    const { status } = requestRows.get(request.id);
    status.textContent = request.status ?? "…";
    status.className = request.status >= 400 ? "failed" : "";
  }
  list.dataset.empty = String(!requests.length);
}

async function refresh() {
  const { network, platform, orientation, allowsPushNotifications, emails, charges, events, requests } =
    await control.overview();
  const networkName = network.offline ? "offline" : network.delay ? "slow" : "online";
  document.querySelector(`[value=${networkName}]`).checked = true;
  document.querySelector(`[value=${platform}]`).checked = true;
  document.querySelector(`[value=${orientation}]`).checked = true;
  const { width, height } = devices[platform];
  deviceSize = orientation === "landscape" ? { width: height, height: width } : { width, height };
  fitDevice();
  byId("allowed").checked = allowsPushNotifications;
  showList(
    "emails",
    emails.map(createEmailRow),
    "Emails from the app appear here, such as login codes and gifted stories.",
  );
  showList("charges", charges.map(createChargeRow), "No payments yet");
  showList("events", events.map(createEventRow), "Analytics events appear here as you use the app.");
  showRequests(requests);
}

/** Refreshes the control panel when the sandbox reports a change, at most once every 120 ms. */
function watchSandbox() {
  let refreshTimer = 0;
  const socket = new WebSocket(`ws://${location.host}/control/watch`);
  socket.onmessage = () => {
    refreshTimer ||= setTimeout(() => {
      refreshTimer = 0;
      void refresh();
    }, 120);
  };
  socket.onclose = () => setTimeout(watchSandbox, 1000);
}

/** Scales the device down to the free space in the window. In wide windows, the control panel is beside the device. */
function fitDevice() {
  const { style } = document.documentElement;
  style.setProperty("--width", `${deviceSize.width}px`);
  style.setProperty("--height", `${deviceSize.height}px`);
  const usedWidth = innerWidth < 960 ? 48 : 48 + 56 + 460;
  const scale = Math.min(
    1,
    (innerHeight - 32) / (deviceSize.height + 20),
    (innerWidth - usedWidth) / (deviceSize.width + 20),
  );
  style.setProperty("--scale", String(scale));
}

const { devices, readers, scenarios, messages: samples } = await (await fetch("/panel.json")).json();
await refresh();
openApp();
addEventListener("resize", fitDevice);
watchSandbox();

byId("scenarios").append(
  ...scenarios.map((name) => createElement("button", { on: { click: () => startScenario(name) } }, name)),
);
byId("scenarios").append(
  createElement(
    "button",
    { title: "Every shared component in every state", on: { click: openComponentGallery } },
    "Components",
  ),
);
messages = samples;
byId("kind").append(
  ...["en", "hi"].map((language) =>
    createElement(
      "optgroup",
      { label: language === "hi" ? "Hindi" : "English" },
      ...samples.flatMap((sample, value) =>
        sample.language === language ? [createElement("option", { value }, sample.name)] : [],
      ),
    ),
  ),
);
byId("readers").append(
  ...readers.map(({ accountType, email, password }) =>
    createElement(
      "tr",
      {},
      createElement("td", { className: "accountType" }, accountType),
      createElement("td", {}, createCopyButton(email)),
      createElement("td", {}, createCopyButton(password)),
    ),
  ),
);
