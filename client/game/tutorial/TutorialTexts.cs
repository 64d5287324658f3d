/*
 * Holds the builder's lines in thirteen numbered pairs: a Description sets a task, and the
 * Accomplished with the same number reacts to it. Each initializer hands both wordings to
 * Translate, which picks one by race, so an object keeps one race's lines for its lifetime. The
 * lines refer to each other and to buildings and places that TutorialConsts defines, so the order
 * of the steps, those constants and the wording have to change together.
 */
namespace Tessary.Client.Game.Tutorial;

/// <summary>The texts that the builder speaks in the tutorial. They are translated when this object is created.</summary>
public sealed class TutorialTexts(bool isHuman)
{
    /// <summary>
    /// Introduces the builder, Tobb or Rowan, and the mentor, Aldous or Ilvane. Description_13
    /// names the mentor again, so a renaming must cover both.
    /// </summary>
    public string Description_1 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Hail, friend! A nice spot you have found here. I am Tobb, the builder. Old Aldous sent me to guide you through your first steps. If you want to build a big city, we should start right away!",
        "S1_ELF_M|Oh, what a beautiful place! I am Rowan, the builder. Old Ilvane sent me to guide you through your first steps. If you want to build a splendorous city, let us start right away!");

    /// <summary>
    /// Talks of the Residence as begun, although the street that it needs only follows in the next
    /// pair.
    /// </summary>
    public string Accomplished_1 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Great! We started constructing our first Residence!",
        "S1_ELF_M|Alwen Splend! We started constructing our first Residence.");

    /// <summary>
    /// Assumes that the Residence has been placed but has no street yet.
    /// </summary>
    public string Description_2 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Now all we need is a street that connects the Main Hall to the new building.",
        "S1_ELF_M|Now all we need is a street that connects the Main Hall with the new building.");

    /// <summary>
    /// The Residence needs the street before work can start, the rule that Accomplished_8 later
    /// states in general.
    /// </summary>
    public string Accomplished_2 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Yes, that will do. Now I can start constructing the Residence. Soon, your first citizens can move in.",
        "S1_ELF_M|Yes, that will do. Now I can start building the Residence. Soon, our first citizens will move in. I am so excited! And how will they like it here?");

    /// <summary>
    /// Does not name the technology. TutorialConsts holds a separate Workshop technology id for
    /// each race.
    /// </summary>
    public string Description_3 { get; } = Translate(
        isHuman,
        "S1_HUM_M|It's time to show you how to research new technologies. This will allow us to build a variety of buildings.",
        "S1_ELF_M|It is time to show you how to research new technologies. This will allow us to build a variety of buildings.");

    /// <summary>
    /// Both wordings point to the Knowledge Points at the top of the screen, so they depend on that
    /// display's place. The prefixes before the bar differ here between the races.
    /// </summary>
    public string Accomplished_3 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Remember that we need to invest our Knowledge Points to research new technologies. You can see how many Knowledge Points you have available above. They increase slowly over time.",
        "MOBILE_135|Know that we need to invest our Knowledge Points to research new technologies. You can see how many Knowledge Points you have at the top of the screen. They slowly increase over time.");

    /// <summary>
    /// Relies on two earlier results: the finished Residence, which brings the citizens, and the
    /// research, which allows the Workshop.
    /// </summary>
    public string Description_4 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Great news! Our first citizens have moved in. We can now build a Workshop where they can produce Supplies for our town.",
        "S1_ELF_M|Great news! Our first citizens have moved in. We can now build a Workshop where they can produce Supplies for our town.");

    /// <summary>
    /// True only because of the cells in TutorialConsts: the Workshop stands at x 18, beside street
    /// cells at x 17. For humans that is (18, 9) next to (17, 9), or in the new layout (18, 7) next
    /// to (17, 7).
    /// </summary>
    public string Accomplished_4 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Well done. The building is already connected to a street, so construction can begin right away.",
        "S1_ELF_M|Splend. The building is already connected to a street, so construction can begin without delay.");

    /// <summary>
    /// Opens the second research task, this time for Culture.
    /// </summary>
    public string Description_5 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Our citizens pay taxes and produce Supplies. In return, we should keep them happy, shouldn't we? For that, we need more Culture in our city. Let's research something.",
        "S1_ELF_M|Our citizens pay taxes and produce Supplies. In return, we should keep them happy, shouldn't we? For that, we need more culture in our city. Let us research something.");

    public string Accomplished_5 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Very well done! We can now build some nice Cultural Buildings in our city.",
        "S1_ELF_M|Marvellous, we can now set up some nice cultural edifices!");

    /// <summary>
    /// Names no building, because the races place different ones: a statue for humans and a
    /// signpost for elves, both at cell (22, 4).
    /// </summary>
    public string Description_6 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Don't forget to place one of those Cultural Buildings in your town. Just researching them won't do the trick.",
        "S1_ELF_M|Don't forget to place one of those Cultural Buildings in your town. Just researching them will not be enough.");

    public string Accomplished_6 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Easy, isn't it? If your town has many Cultural Buildings, you can collect more taxes from Residences, and your Workshops produce more Supplies. Keep that in mind.",
        "S1_ELF_M|That wasn't too hard, was it? Remember this: If your town has many Cultural Buildings, you can collect more taxes from Residences, and your Workshops produce more supplies.");

    /// <summary>
    /// Refers back to the Workshop from the fourth pair, which must be able to produce by now.
    /// </summary>
    public string Description_7 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Uh, I forgot to mention something important about the Workshop we built. It will only produce Supplies if you order them.",
        "S1_ELF_M|Uh, I forgot to mention something important about the Workshop we have built. It will only produce Supplies if you order them.");

    public string Accomplished_7 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Yeah, sorry about that … but now your people are working. Just keep them busy and order new stuff when they are done to keep your Supplies income steady.",
        "S1_ELF_M|Oh, I apologize for that … but now your people are working. Just keep them busy and order new wares when they are done. This will guarantee a steady stream of Supplies.");

    /// <summary>
    /// Both races get the same text, so isHuman makes no difference here. The highlighted location
    /// has to be visible while this is spoken; TutorialConsts sets it to cell (21, 0) for both
    /// races.
    /// </summary>
    public string Description_8 { get; } = Translate(
        isHuman,
        "MOBILE_135|Sometimes, you may want to rearrange your town. Thankfully, you can move all your buildings. Convenient, is it not? Try it with your Builders Hut: place it at the highlighted location. I will explain later, what you can do here.",
        "MOBILE_135|Sometimes, you may want to rearrange your town. Thankfully, you can move all your buildings. Convenient, is it not? Try it with your Builders Hut: place it at the highlighted location. I will explain later, what you can do here.");

    /// <summary>
    /// Gives the street rule with its exception, which is why the Cultural Building of the sixth
    /// pair needed no street.
    /// </summary>
    public string Accomplished_8 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Looks much better, right? Just remember that most buildings need a street to connect them to the Main Hall. Cultural Buildings don't need one, but Residences and Workshops do.",
        "S1_ELF_M|Much better, don't you think? Do not forget that most buildings need a path to connect them to the Main Hall. Cultural Buildings don't need one, but Residences and Workshops do.");

    /// <summary>
    /// Leaves open which building is upgraded, so the step's target can change without a new text.
    /// </summary>
    public string Description_9 { get; } = Translate(
        isHuman,
        "S1_HUM_M|There is another important thing I want to show you: I can upgrade almost every building in your town to make it more efficient and more beautiful. You will love this, I promise!",
        "S1_ELF_M|There is another important thing I wish to show you. I can upgrade almost every building in your town to make it more efficient and even more beautiful. You will love this, I promise!");

    public string Accomplished_9 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Upgrading buildings takes a while and lowers your Culture, but when you run out of space, they are your best option. You can even upgrade the same building several times.",
        "S1_ELF_M|Upgrading buildings takes a while and lowers your Culture, but when you run out of space, this is your best option. You can even upgrade the same building several times.");

    /// <summary>
    /// Leads from the city to the world map, so the steps that follow happen outside the city.
    /// </summary>
    public string Description_10 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Great work! Now you know the basics for building your town. But there is more stuff to do: You can also explore the area outside your town to gain knowledge faster.",
        "S1_ELF_M|Great work! Now you know the basics of how to build up your town. But there is even more to do. You may also want to explore the areas surrounding your town to gain knowledge.");

    /// <summary>
    /// Fits only a Province next to the town; TutorialConsts places it at (0, -1).
    /// </summary>
    public string Accomplished_10 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Very well. Our scouts have discovered the first Province next to our town. From there, we can also see some neighboring towns. You might want to visit them later.",
        "S1_ELF_M|Alwen Splend. Our scouts have discovered the first province next to our town. From there, we can also see some neighboring towns. You might want to visit them later.");

    /// <summary>
    /// Needs the Province to be scouted already, which the tenth pair takes care of.
    /// </summary>
    public string Description_11 { get; } = Translate(
        isHuman,
        "S1_HUM_M|For now, we should visit the first Province. Our scouts marked some spots where they saw some suspicious people. Maybe we can find something here.",
        "S1_ELF_M|For now, we should visit the first Province. Our scouts marked some spots where they saw some suspicious people. Maybe we can find something here.");

    /// <summary>
    /// Promises a Relic, so the Encounter has to end with one as its reward.
    /// </summary>
    public string Accomplished_11 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Well, that Encounter was a bit strange. But we got a mysterious Relic that will certainly increase our knowledge of this Province. Very good.",
        "S1_ELF_M|Elvaric, what a curious Encounter. Still, we brought home a mysterious Relic that will surely increase our knowledge of this Province. Alwen Splend.");

    /// <summary>
    /// The helper is meant for the builder who is speaking, so the wording fits only this speaker.
    /// </summary>
    public string Description_12 { get; } = Translate(
        isHuman,
        "S1_HUM_M|I think you're ready for your journey in Tessary. However, if you want to build a large city, I suggest you hire a helper for me. Let's see how that works.",
        "S1_ELF_M|I think you are ready for your journey in Tessary. However, if you want to build a splendid city, I suggest you hire a helper for me. Let us see how that works.");

    public string Accomplished_12 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Thanks a lot! This investment will certainly pay off.",
        "S1_ELF_M|Thank you very much! You shall soon reap the benefits of this investment.");

    /// <summary>
    /// Says goodbye, so no further lesson can follow it.
    /// </summary>
    public string Description_13 { get; } = Translate(
        isHuman,
        "S1_HUM_M|That is all I can teach you. One last piece of advice: listen to old Aldous, whom you will meet soon. Meanwhile, keep giving me buildings to construct. Good luck!",
        "S1_ELF_M|There is nothing more I could teach you. One final piece of advice: heed the words of old Ilvane, whom you will meet soon. Meanwhile, keep giving me buildings to construct. Good luck!");

    public string Accomplished_13 { get; } = Translate(
        isHuman,
        "S1_HUM_M|Good job! Now go ahead and build up the basic economy so that our city will grow strong!",
        "S1_ELF_M|Very well done! Now you should start taking care of the basic economy and your city will soon prosper!");

    /// <summary>
    /// Only the chosen wording is translated, including its prefix before the bar. The method is
    /// static because property initializers cannot call instance methods, and so it needs the race
    /// as an argument. For example, with isHuman false, Description_1 becomes Rowan's greeting.
    /// </summary>
    private static string Translate(bool isHuman, string human, string elven) => Translation.Of(isHuman ? human : elven);
}
