/** The colours that every palette starts with. A palette can replace some of them. */
export const commonColors = {
  black: "#2B2B2B",
  white: "#ffffff",
  red: "#ED1B23",
  textColor: "#000000",
  secondaryText: "#838383",
  background: "#F1F1F1",
  border: "#e6e6e6",
  secondaryBg: "#F4F4F4",
  green: "#52DD87",
  buttonText: "hsl(240, 22%, 99%)",
  WHITE: { W1: "#FAFAFA", W2: "#F9F9F9", W3: "#FEEBEE", W4: "#FDFDFD", W5: "#F7F7F7" },
  GREYS: { C1: "#8E8E8E", C2: "#e1e1e1", C13: "#C9C9C9", C3: "#A7A7A7", C4: "#b9b9b9" },
  SHADES: { S1: "#FFE8E8" },
};
