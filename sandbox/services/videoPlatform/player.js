/* Runs in the video player. Instead of a video, it shows images with captions, and plays the sound of rain. */
const SCENE_SECONDS = 14;
const { captions } = window;
const byId = (id) => document.getElementById(id);
const pictures = [...document.images];
const query = new URLSearchParams(location.search);
const end = SCENE_SECONDS * captions.length;

let second = Math.min(Number(query.get("start") ?? 0), end);
let isPlaying = false;
let sound;

const notifyParent = (event, details) => parent.postMessage({ event, second, ...details }, "*");
const formatTime = (seconds) => `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, "0")}`;

function render() {
  const scene = Math.min(captions.length - 1, Math.floor(second / SCENE_SECONDS));
  pictures.forEach((picture, i) => {
    picture.classList.toggle("visible", i === scene);
    picture.style.transform = `scale(${1.02 + 0.1 * Math.max(0, second / SCENE_SECONDS - i)})`;
  });
  byId("caption").textContent = captions[scene];
  byId("clock").textContent = formatTime(second);
  byId("position").value = second;
}

function startRainSound() {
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

function setPlaying(shouldPlay) {
  if (shouldPlay === isPlaying) return;
  isPlaying = shouldPlay;
  if (shouldPlay && second >= end) second = 0;
  if (shouldPlay) sound ??= startRainSound();
  void sound?.[shouldPlay ? "resume" : "suspend"]();
  byId("large-play-button").hidden = true;
  byId("title").hidden = shouldPlay;
  document.querySelector("#play path").setAttribute("d", shouldPlay ? "M4 2h4v16H4zM12 2h4v16h-4z" : "M4 2l13 8-13 8z");
  byId("play").setAttribute("aria-label", shouldPlay ? "Pause" : "Play");
  notifyParent("state", { state: shouldPlay ? 1 : second >= end ? 0 : 2 });
}

function seek(target) {
  second = Math.max(0, Math.min(end, target));
  render();
  notifyParent("time");
}

let lastTick = performance.now();
setInterval(() => {
  const now = performance.now();
  if (isPlaying) seek(second + (now - lastTick) / 1000);
  if (second >= end) setPlaying(false);
  lastTick = now;
}, 100);

byId("position").max = end;
byId("position").addEventListener("input", ({ target }) => seek(Number(target.value)));
for (const id of ["play", "large-play-button", "scenes"])
  byId(id).addEventListener("click", () => setPlaying(!isPlaying));
byId("full-screen").hidden = query.get("fs") === "0";
byId("full-screen").addEventListener("click", () =>
  document.fullscreenElement ? document.exitFullscreen() : document.documentElement.requestFullscreen(),
);
addEventListener("message", ({ source, data: { command, args } }) => {
  if (source !== parent) return;
  if (command === "seek") seek(args[0]);
  else setPlaying(command === "play");
});

render();
notifyParent("ready");
if (query.get("autoplay") === "1") setPlaying(true);
