import { createLegalCase, linkToStory } from "./campaign";

/** Cases that the legal fund pays for. */
export const legalCases = [
  createLegalCase({
    id: 610,
    name: "A lawyer for the village reporter",
    hindiName: "गांव की रिपोर्टर के लिए वकील",
    picture: "reporter-and-files",
    videoId: "kstNotice01",
    targetRupees: 750_000,
    collectedRupees: 285_000,
    reporters: "Gurveer Mandhal",
    summary: `<p>Sunita Barhekar wrote what the contractor of the Telvan dam was paid for a wall that isn’t there. Nobody has denied it. Instead she was sued: in three districts, on three days of the same week, 400 kilometres apart.</p>
<p>Whoever doesn’t appear loses. Whoever appears everywhere no longer reports. <b>That is what such suits are for</b>, and why we pay for three lawyers rather than one.</p>
<p>She goes on writing, on the bus. There are ${linkToStory("last-reporter-in-the-district", "districts in which one reporter is all there is")}.</p>
<p>If more comes in than the case takes, it goes to the next one.</p>`,
    hindiSummary: `<p>सुनीता बरहेकर ने लिखा कि तेलवन बांध के ठेकेदार को उस दीवार के कितने पैसे मिले, जो वहां है ही नहीं। इस बात से किसी ने इनकार नहीं किया। उन पर मुकदमा कर दिया गया: तीन जिलों में, एक ही हफ्ते के तीन दिन, 400 किलोमीटर के फासले पर।</p>
<p>जो पेश नहीं होता, वह हारता है। जो हर जगह पेश होता है, वह रिपोर्टिंग नहीं कर पाता। <b>ऐसे मुकदमे इसीलिए होते हैं</b>, और इसीलिए हम एक नहीं, तीन वकीलों का खर्च उठाते हैं।</p>
<p>वे अब भी लिखती हैं, बस में। कस्बे के अखबार कैसे चलते हैं, ${linkToStory("hindi-kasbe-ka-akhbar", "यहां पढ़ें")}।</p>
<p>इस केस से जो पैसा बचेगा, वह अगले केस में लगेगा।</p>`,
    updates: [
      ["19 December 2026", "The court in Dharmal has asked the contractor to show the wall. He has asked for time."],
      ["5 December 2026", "All three suits will be heard on the same day. We have asked for a different one each."],
      ["11 November 2026", "Three lawyers have agreed to take the case, one of them for train fares."],
    ],
    relatedStoryIds: [
      "last-reporter-in-the-district",
      "only-newspaper-kosampur",
      "hindi-kasbe-ka-akhbar",
      "hindi-only-newspaper-belsari",
    ],
  }),
  createLegalCase({
    id: 604,
    name: "The photograph that was sued",
    hindiName: "वह तस्वीर, जिस पर मुकदमा हुआ",
    picture: "camera-in-the-dock",
    targetRupees: 400_000,
    collectedRupees: 310_500,
    reporters: "Ishita Kolwar",
    summary: `<p>It shows a queue in front of a hospital, and behind it, on a poster, a minister who is opening that hospital. The photographer, Rehan Osmare, moved nothing and nobody. He only stood where both could be seen.</p>
<p>The complaint calls this “a malicious choice of place”. The police have kept his camera since March as evidence. It has been in the dock more often than the poster.</p>
<p>The fund pays his lawyer and has lent him a camera. ${linkToStory("one-nurse-sixty-two-beds", "What it looks like inside such a hospital")} we have told elsewhere.</p>`,
    hindiSummary: `<p>तस्वीर में अस्पताल के सामने एक कतार है, और पीछे पोस्टर पर वे मंत्री, जो उसी अस्पताल का उद्घाटन कर रहे हैं। फोटोग्राफर रेहान ओसमारे ने न कुछ हटाया, न किसी को खड़ा किया। वे बस वहां खड़े हुए, जहां से दोनों दिखते थे।</p>
<p>शिकायत में इसे “जगह का दुर्भावनापूर्ण चुनाव” कहा गया है। उनका कैमरा मार्च से पुलिस के पास सबूत के तौर पर रखा है। कटघरे में वह पोस्टर से ज्यादा बार आ चुका है।</p>
<p>फंड उनके वकील का खर्च उठाता है, और उन्हें एक कैमरा उधार दिया है। ऐसे अस्पताल के बाहर की रात ${linkToStory("hindi-aspatal-ke-bahar", "यहां पढ़ें")}।</p>`,
    updates: [
      ["21 December 2026", "Next hearing on 14 January. The camera has been summoned."],
      ["8 October 2026", "The court wishes to see the place for itself. The queue was there."],
    ],
    relatedStoryIds: ["one-nurse-sixty-two-beds", "case-that-outlived-its-lawyers", "hindi-aspatal-ke-bahar"],
  }),
  createLegalCase({
    id: 590,
    name: "Three summonses for one cartoon",
    hindiName: "एक कार्टून, तीन समन",
    picture: "cartoonists-desk",
    targetRupees: 250_000,
    collectedRupees: 262_000,
    isClosed: true,
    reporters: "Meher Castelin",
    summary: `<p>The cartoon shows a balloon with a hat. Three ministers recognised themselves in it, and each of them sent a summons of his own.</p>
<p>The judge asked which of the three it was. The question was adjourned four times. <b>In September all three complaints were withdrawn on the same afternoon.</b></p>
<p>You paid for two years of hearings, and for the frame in which the cartoon now hangs in our corridor. Not every case ends so soon: ${linkToStory("case-that-outlived-its-lawyers", "this one has outlived five lawyers")}.</p>`,
    hindiSummary: `<p>कार्टून में टोपी पहने एक गुब्बारा है। तीन मंत्रियों ने उसमें खुद को पहचान लिया, और तीनों ने अपना-अपना समन भेजा।</p>
<p>जज ने पूछा, तीनों में से यह है कौन? यह सवाल चार तारीखों तक टला। <b>सितंबर में एक ही दोपहर तीनों शिकायतें वापस ले ली गईं।</b></p>
<p>आपने दो साल की पेशियों का खर्च उठाया, और उस फ्रेम का भी, जिसमें कार्टून अब हमारे गलियारे में टंगा है। हर केस ऐसे नहीं निपटता: ${linkToStory("hindi-zamanat-mili-rihai-nahin", "जमानत मिली, रिहाई नहीं")}।</p>`,
    relatedStoryIds: [
      "case-that-outlived-its-lawyers",
      "comic-the-goat-and-the-file",
      "hindi-zamanat-mili-rihai-nahin",
      "hindi-comic-bakri-aur-file",
    ],
  }),
];
