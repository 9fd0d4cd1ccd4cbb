/*
 * Holds the transcripts of some embedded episodes and makes them available as HTML by episode id.
 * Each transcript is written as plain lines, which `toHtml` turns into one paragraph apiece at
 * module load, so that helper has to stay above the constants that call it. The map takes its keys
 * from `embeddedEpisodes`, so they follow when a new title changes an episode's id. An embedded
 * episode without an entry, such as `missingRegister`, yields undefined, which differs from the
 * empty string stored for `judgeWhoWrote`.
 */
import { embeddedEpisodes } from ".";

/** Converts lines such as "Speaker: text" and "[Sound]" to HTML. */
const toHtml = (text: string) =>
  text
    .trim()
    .split(/\n\s*/)
    .map((line) => line.replace(/^([^:[]+):/, "<strong>$1:</strong>").replace(/^\[(.+)\]$/, "<em>$1</em>"))
    .map((line) => `<p>${line}</p>`)
    .join("");

/**
 * Every speech has to stay on one source line, however long, because a line break starts a new
 * paragraph here, unlike in episode summaries. Only the text up to the first colon becomes the
 * bold speaker, so the later colon in "On page seven he writes:" stays plain. The same rule
 * applies to the iframe: its `src` starts with `//`, and with a scheme such as "https:" the tag
 * would be cut at that colon and wrapped in `<strong>`. Nothing is escaped, which is why the
 * iframe passes through as markup and its ampersand is written as `&amp;`.
 */
const riverTranscript = toHtml(`
  [An oar, water, frogs]
  Tarini Velkar: We have been sitting here for twenty minutes and nothing has happened.
  Basanti Hatuar: You are early. It comes with the tide.
  Tarini Velkar: Is that it? That sound?
  Basanti Hatuar: That was a small one. Wait.
  [Something heavy slides into water]
  Basanti Hatuar: That one was my neighbour’s.
  Tarini Velkar: His field?
  Basanti Hatuar: His kitchen, once. Then his field. This year he has a boat, so you could say he is still farming, only wetter.
  Tarini Velkar: How many times have you moved?
  Basanti Hatuar: The house four times. The stove five. The stove likes to see for itself.
  Tarini Velkar: This is Downstream. I’m Tarini Velkar, and I am standing at the mouth of the Mahanadi with a bamboo pole that used to touch the ground.
  Tarini Velkar: A river is supposed to arrive with something in its hands. For as long as anybody here can remember, it brought mud, and the mud became land, and on the land people planted rice and argued about fences. Then, somewhere upstream, somebody took the mud out of its hands.
  [A kettle]
  Tarini Velkar: Tea with milk or without?
  Sudama Pradhan: Without. I want to see the bottom of the cup. It’s a habit from work.
  Tarini Velkar: Sudama Pradhan weighed this river for thirty-four years. He did it with a brass bottle on a string. You let it down, you pull it up, you pour it through a paper, you dry the paper, you weigh what stays.
  Sudama Pradhan: In 1989, a bottle in the rains gave you this much. Look. That is a spoon. Now it gives you a stain, and you have to hold the paper to the light.
  Tarini Velkar: And what did you do with the numbers?
  Sudama Pradhan: I wrote them in the register. Every year the office sent for the register, and every year the register came back.
  Tarini Velkar: With an answer?
  Sudama Pradhan: With a tick.
  [Pages]
  Tarini Velkar: The dam has a design life. That is a polite way of saying that it was always going to fill with mud, and that somebody worked out when. We found the calculation. It is nine pages long and typed by a man who pressed hard on the full stops.
  Tarini Velkar: On page seven he writes: “The delta will begin to lose ground within a generation. Discuss.”
  Jeevan Tirkale: Did they?
  Tarini Velkar: There is a second note, from a week later. It says: “Discussed.”
  [Laughter, and then none]
  Basanti Hatuar: You want to see the new land? There is some. Everybody only asks about the old.
  Tarini Velkar: She takes me round the back of the island, where the water is slow. She counts her steps out loud.
  Basanti Hatuar: Nine. Ten. Eleven. Last year it was eight.
  Tarini Velkar: Whose is it?
  Basanti Hatuar: Ask it in ten years. At that age they begin to answer.
  <iframe src="//www.youtube.com/embed/kstTide0001?rel=0&amp;start=3" width="560" height="315"></iframe>
  [Frogs]
  Tarini Velkar: Downstream is made by me, Tarini Velkar, with Jeevan Tirkale at the desk. The frogs were not paid. You were with us for half an hour, and in that time this island lost about the length of your arm. Readers pay for this show, and nobody else does.
`);

/**
 * Speaker names need no list: anything before the first colon counts, provided that no "["
 * precedes it, so Devanagari names work like Latin ones. "बच्चा: चार तक गिना, तब नाम लौटा।"
 * becomes `<p><strong>बच्चा:</strong> चार तक गिना, तब नाम लौटा।</p>`. A narrated line without a
 * speaker must not contain a colon, or its beginning would turn bold. Indentation and blank lines
 * vanish, since the split consumes all whitespace after a line break.
 */
const wellTranscript = toHtml(`
  [बाल्टी, रस्सी, एक बच्चा अपना नाम पुकारता है]
  हरीश डुमरेवाल: कितना लगा?
  बच्चा: चार तक गिना, तब नाम लौटा।
  हरीश डुमरेवाल: और पिछले साल?
  बच्चा: पिछले साल तीन पर आ जाता था।
  हरीश डुमरेवाल: सूखापुर कलाँ में पानी नापने का यही तरीक़ा है। कोई पाइप नहीं, कोई मीटर नहीं। एक नाम, एक कुआँ, और गिनती। मैं हरीश डुमरेवाल हूँ और आप सुन रहे हैं ‘दीया तले’।
  गेंदाबाई: मेरा नाम तो अब देर से लौटता है। इस उम्र में सब देर से लौटते हैं।
  [हँसी]
  हरीश डुमरेवाल: गेंदाबाई, आपने इस कुएँ को कितनी बार साफ़ होते देखा है?
  गेंदाबाई: देखा? उतरी हूँ मैं। तीन बार। पहली बार दुल्हन थी, घूँघट में उतरी। नीचे कौन देखता!
  हरीश डुमरेवाल: नीचे क्या मिलता है?
  गेंदाबाई: सबसे ऊपर चप्पलें। उनके नीचे लोटे। उनके नीचे सिक्के। और उन सबके नीचे वह, जो किसी ने जान-बूझकर फेंका था।
  [पानी टपकता है]
  हरीश डुमरेवाल: पिछले महीने जब कुआँ साफ़ हुआ, तो सबसे नीचे एक पीतल का डिब्बा निकला। ढक्कन पर मिट्टी ऐसे जमी थी, जैसे किसी ने मुहर लगाई हो।
  गेंदाबाई: मैंने देखते ही पहचान लिया। मैंने कहा, इसे यहीं मत खोलो। पहले उसे बुलाओ।
  हरीश डुमरेवाल: किसे?
  गेंदाबाई: जिसने इसे फेंकते हुए मुझे देखा था।
  [देर तक कोई नहीं बोलता]
  हरीश डुमरेवाल: कुएँ की याददाश्त अच्छी होती है। वह बस तब तक चुप रहता है, जब तक पानी है।
`);

/**
 * Gives five paragraphs, one for each line. "[Boots on gravel]" becomes `<p><em>Boots on
 * gravel</em></p>`, without its brackets; a sound is recognised only if the brackets enclose the
 * whole line, so one placed inside a speech would keep them and stay plain.
 */
const boothTranscript = toHtml(`
  [Boots on gravel]
  Gurveer Mandhal: How much does a ballot unit weigh?
  Presiding officer: On the register, five kilos. On this path, forty.
  Gurveer Mandhal: And may I ask whom you would vote for?
  Presiding officer: You may ask me about soup.
`);

/** Transcripts in HTML by episode id. The empty string is for an episode whose transcript isn't ready yet. */
export const transcriptsByEpisode = new Map([
  [embeddedEpisodes.riverWithoutSilt.id, riverTranscript],
  [embeddedEpisodes.kuenKiYaad.id, wellTranscript],
  [embeddedEpisodes.boothAtTheTop.id, boothTranscript],
  [embeddedEpisodes.judgeWhoWrote.id, ""],
]);
