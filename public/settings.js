// Whoever serves the app may put settings of its own here: window.settings = { BASE_URL: "…" };
