// The server can override the build's settings here: window.settings = { BASE_URL: "…" };
