/* A film of still pictures with words over them, and the sound of rain. */
const SCENE = 14;
const { words } = window;
const byId = (id) => document.getElementById(id);
const pictures = [...document.images];
const query = new URLSearchParams(location.search);
const end = SCENE * words.length;

let second = Math.min(Number(query.get("start") ?? 0), end);
let isPlaying = false;
let sound;

const tell = (event, more) => parent.postMessage({ event, second, ...more }, "*");
const clock = (at) => `${Math.floor(at / 60)}:${String(Math.floor(at % 60)).padStart(2, "0")}`;

function draw() {
  const scene = Math.min(words.length - 1, Math.floor(second / SCENE));
  pictures.forEach((picture, i) => {
    picture.classList.toggle("now", i === scene);
    picture.style.transform = `scale(${1.02 + 0.1 * Math.max(0, second / SCENE - i)})`;
  });
  byId("words").textContent = words[scene];
  byId("clock").textContent = clock(second);
  byId("at").value = second;
}

function rain() {
  const context = new AudioContext();
  const noise = context.createBuffer(1, context.sampleRate * 2, context.sampleRate);
  noise.getChannelData(0).forEach((_, i, samples) => (samples[i] = Math.random() * 2 - 1));
  const source = Object.assign(context.createBufferSource(), { buffer: noise, loop: true });
  const filter = Object.assign(context.createBiquadFilter(), { type: "lowpass" });
  filter.frequency.value = 900;
  const volume = context.createGain();
  volume.gain.value = 0.05;
  source.connect(filter).connect(volume).connect(context.destination);
  source.start();
  return context;
}

function play(next) {
  if (next === isPlaying) return;
  isPlaying = next;
  if (next && second >= end) second = 0;
  if (next) sound ??= rain();
  void sound?.[next ? "resume" : "suspend"]();
  byId("large").hidden = true;
  byId("title").hidden = next;
  document.querySelector("#play path").setAttribute("d", next ? "M4 2h4v16H4zM12 2h4v16h-4z" : "M4 2l13 8-13 8z");
  byId("play").setAttribute("aria-label", next ? "Pause" : "Play");
  tell("state", { state: next ? 1 : second >= end ? 0 : 2 });
}

function go(to) {
  second = Math.max(0, Math.min(end, to));
  draw();
  tell("time");
}

let last = performance.now();
setInterval(() => {
  const now = performance.now();
  if (isPlaying) go(second + (now - last) / 1000);
  if (second >= end) play(false);
  last = now;
}, 100);

byId("at").max = end;
byId("at").addEventListener("input", ({ target }) => go(Number(target.value)));
for (const id of ["play", "large", "scenes"]) byId(id).addEventListener("click", () => play(!isPlaying));
byId("full").hidden = query.get("fs") === "0";
byId("full").addEventListener("click", () =>
  document.fullscreenElement ? document.exitFullscreen() : document.documentElement.requestFullscreen(),
);
addEventListener("message", ({ source, data: { command, given } }) => {
  if (source !== parent) return;
  if (command === "seek") go(given[0]);
  else play(command === "play");
});

draw();
tell("ready");
if (query.get("autoplay") === "1") play(true);
