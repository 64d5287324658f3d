/*
 * Continues the tree of FullChapters through chapters 6 to 21 in the same form, with two columns
 * to a chapter and three in chapters 14 and 20. Each chapter begins with a single gated
 * technology, and the next column spreads out into several. The first gate hangs on expansion_8
 * from the other table, and the later ones name technologies from the last column of the chapter
 * before. Entries that no After names are side branches, which a city can leave for later.
 * Research and ResearchRecords treat both tables alike.
 */
namespace Tessary.World.Features;

/// <summary>The research tree's columns from chapter 6 on.</summary>
internal static class ShortChapters
{
    /// <summary>
    /// The gates rise evenly: twice the chapter number less four, so chapter 6 asks for 8 provinces
    /// and chapter 21 for 38. The number is the city's whole count, not what it has cleared since
    /// the last gate, so two more provinces are enough for each further chapter.
    /// </summary>
    public static readonly Technology[][] Columns =
    [
        // Chapter 6
        [
            new(6, "dwarfs_portal", "A Knock from Below", "Three knocks, a pause, and a very polite cough.")
            {
                // This link joins the two tables, so the key must match the last entry of
                // FullChapters. The technology names no reward of its own and serves as the way
                // into the chapter.
                After = ["expansion_8"], Gate = 8,
            },
        ],
        [
            new(6, "dwarfs_settlement", "Room for Beards", "They bring their own beds, hammers and opinions.")
            {
                // A technology holds one PortalGood, so copper and granite need an entry each.
                // ResearchRecords sends it as "portal_production", and Unlocks lists it until and
                // after it is researched.
                PortalGood = "copper",
            },
            new(6, "dwarfs_granite", "Deep Stone", "Granite is only patience that has set.") { PortalGood = "granite" },
            new(6, "camp_s", "Hired Help", "They fight for whoever pays, and cheer for whoever cooks.")
            {
                Unlocks = [("MercenaryCamp", 1)],
            },
            new(6, "expansion_9", "Undermining", "In the good sense.") { GivesExpansion = true },
        ],
        // Chapter 7
        [
            new(7, "fairies_portal", "A Door of Petals", "Knock softly, or it will be a window.")
            {
                // Both portal goods of chapter 6 are needed before this gate can be opened. The
                // entries camp_s and expansion_9 are not, so mercenaries and land can wait.
                After = ["dwarfs_settlement", "dwarfs_granite"], Gate = 10,
            },
        ],
        [
            new(7, "fairies_settlement", "Lanterns in the Hedge", "Do not count them. They count you.") { PortalGood = "sunset" },
            new(7, "fairies_night", "Bottled Dusk", "Keep the cork in until evening.") { PortalGood = "night" },
            new(7, "wonders_3", "A Dream Told Twice", "The fairies say they dreamed it first.") { Wonder = 3 },
        ],
        // Chapter 8
        [
            new(8, "orcs_welcome", "Mind the Noise", "They are not shouting. This is whispering.")
            {
                // Needs the settlement and the night, but not wonders_3, which stays a side
                // branch.
                After = ["fairies_settlement", "fairies_night"], Gate = 12,
            },
        ],
        [
            new(8, "orcs_barracks", "Borrowed Muscle", "Strong arms, loud songs, enormous breakfasts.")
            {
                // Barracks and Armory go from 10 to 12 here and to 14 in chapter 15, while
                // MercenaryCamp counts 1, 2, 3 over chapters 6, 8 and 15. With squad_5 and the
                // four before it, squads hold 12 * (1 + 5) = 72.
                Unlocks = [("Armory", 12), ("Barracks", 12), ("MercenaryCamp", 2)], Drill = "heavy_ranged",
            },
            new(8, "squad_5", "Shoulder to Shoulder", "Or shoulder to elbow, with the new recruits.") { GivesSquadSize = true },
            new(8, "expansion_10", "A Field of Their Own", "For the games. Do not ask about the ball.") { GivesExpansion = true },
        ],
        // Chapter 9
        [
            new(9, "woods_pact", "Leave to Enter", "The forest thought it over for a year and nodded.")
            {
                // Needs orcs_barracks alone, so a city can arrive here without squad_5 and with
                // smaller squads.
                After = ["orcs_barracks"], Gate = 14,
            },
        ],
        [
            new(9, "mana_s", "The Green Current", "Use it soon. It has never learned to wait.") { Marker = "mana" },
            new(9, "residence_3", "Houses with Roots", "Water the kitchen twice a week.") { Unlocks = [("Residential", 12)] },
            new(9, "expansion_11", "The Clearing", "It was here all along, behind the trees.") { GivesExpansion = true },
        ],
        // Chapter 10
        [
            new(10, "sorcerers_s", "The Examination", "Question one: who is asking?")
            {
                // Opening the gate brings the gate's reward only. The drill comes once the
                // technology has its points and is paid for. The same drill also stands in
                // spells_2 and seeds_s.
                After = ["mana_s", "residence_3"], Gate = 16, Drill = "mage",
            },
        ],
        [
            new(10, "switching_s", "Either, Or", "Why choose, when you can change your mind?"),
            new(10, "grounds_s", "The Flying Kick", "First you learn to fly. Then you learn to kick.")
            {
                Unlocks = [("TrainingGrounds", 1)], Drill = "light_melee",
            },
            new(10, "wonders_4", "The Waking Dream", "Built by daylight, and no less strange for it.") { Wonder = 4 },
            new(10, "expansion_12", "A Quiet Quarter", "Scholars only. Bring felt slippers.") { GivesExpansion = true },
        ],
        // Chapter 11
        [
            new(11, "halflings_s", "Second Breakfast", "A trade agreement, in effect.") { After = ["switching_s"], Gate = 18 },
        ],
        [
            new(11, "trader_1", "The Long Counter", "Room for more goods, more guests and more gossip.")
            {
                // Range takes a start and a count, not an end: this gives levels 2, 3, 4, 5 and 6.
                // The entry trader_2 goes on with 7, 8 and 9, so a changed count here would leave
                // a gap or an overlap there.
                Unlocks = [.. Enumerable.Range(2, 5).Select(level => ("Trader", level))],
            },
            new(11, "workshop_3", "Pantries", "Supplies keep longer when someone keeps an eye on them.")
            {
                Unlocks = [("Workshop", 12)],
            },
            new(11, "expansion_13", "Round Doors", "They fit more to the acre.") { GivesExpansion = true },
        ],
        // Chapter 12
        [
            new(12, "elementals_s", "The Weather Moves In", "Please do not feed the lightning.")
            {
                // Hangs on trader_1 alone. Since that entry carries all five trader levels, a city
                // has them before it gets here.
                After = ["trader_1"], Gate = 20,
            },
        ],
        [
            new(12, "sentient_1", "Stone That Listens", "Speak kindly to the marble. It remembers.")
            {
                // Marble, Steel and Planks move on together from 10. The next group of three
                // follows in chapter 13 with 12 as well, and the third in chapter 14.
                Unlocks = [("Marble", 12), ("Steel", 12), ("Planks", 12)],
            },
            new(12, "seeds_s", "Seeds of the Storm", "Plant them deep, and stand well back.") { Drill = "mage" },
            new(12, "expansion_14", "High Ground", "With a view of next week.") { GivesExpansion = true },
        ],
        // Chapter 13
        [
            new(13, "amuni_s", "Footprints in the Sand", "They lead here, though nobody came.")
            {
                // Needs only sentient_1, so seeds_s with its drill can be left for later.
                After = ["sentient_1"], Gate = 22,
            },
        ],
        [
            new(13, "sentient_2", "Thoughtful Threads", "The silk has views on your coat.")
            {
                // Follows the 10 of manufactories_3 in chapter 5. This entry is the one that leads
                // on to chapter 14; the town hall beside it is a side branch.
                Unlocks = [("Crystal", 12), ("Scrolls", 12), ("Silk", 12)],
            },
            new(13, "main_hall_3", "The House of Many Steps", "One for every excuse to be late.")
            {
                Unlocks = [("Townhall", 12)],
            },
            new(13, "expansion_15", "The Green Bank", "Dig here, and something will grow.") { GivesExpansion = true },
        ],
        // Chapter 14
        [
            new(14, "constructs_s", "It Moved", "Only a little. It was only looking.") { After = ["sentient_2"], Gate = 24 },
        ],
        [
            new(14, "constructs_works", "Some Assembly Required",
                "The instructions are in a language of clicks.") { PortalGood = "mainsprings" },
            new(14, "constructs_lenses", "A Closer Look", "Everything is made of smaller things, which are made with care.")
            {
                PortalGood = "lenses", Drill = "light_ranged",
            },
        ],
        [
            new(14, "sentient_3", "Jewels with Manners", "They prefer to be introduced.")
            {
                // The third group goes from 1 to 10 here, where the other two went from 10 to 12.
                // None of the three entries in this column has an After, although the column
                // before holds two technologies, so their parents are left to
                // Technologies.ParentsOf.
                Unlocks = [("Elixir", 10), ("MagicDust", 10), ("Gems", 10)],
            },
            new(14, "squad_6", "Drill by Numbers", "Nobody can count that high, except the drummer.") { GivesSquadSize = true,
                Drill = "heavy_melee" },
            new(14, "expansion_16", "The Assembly Yard", "Some parts are left over. There always are.") { GivesExpansion = true },
        ],
        // Chapter 15
        [
            new(15, "reunion_s", "Old Songs", "Everybody knows the second verse. Nobody knows why.")
            {
                // Names sentient_3 from the third column of chapter 14. If a column were added to
                // that chapter, this link would have to move to it to keep parents in the column
                // just before.
                After = ["sentient_3"], Gate = 26,
            },
        ],
        [
            new(15, "residence_4", "Homes of Light", "Curtains are provided.") { Unlocks = [("Residential", 14)] },
            new(15, "armory_3", "Blunted Swords", "For the theater. The sharp ones hang behind them.")
            {
                Unlocks = [("Armory", 14), ("Barracks", 14), ("MercenaryCamp", 3), ("TrainingGrounds", 2)],
            },
            new(15, "expansion_17", "The Old Road", "It remembers where it was going.") { GivesExpansion = true },
        ],
        // Chapter 16
        [
            new(16, "harbour_s", "The Long Jetty", "It ends where the sea begins to think.")
            {
                // Depends on residence_4 only, so the army levels of armory_3 are not needed to go
                // on.
                After = ["residence_4"], Gate = 28,
            },
        ],
        [
            new(16, "workshop_4", "Ropewalk", "A mile of rope, and someone to hold the other end.")
            {
                // Comes between the 12 of workshop_3 and the 15 of residence_5, which raises
                // workshops together with homes and the town hall.
                Unlocks = [("Workshop", 14)],
            },
            new(16, "expansion_18", "Low Tide", "Quickly, before it comes back.") { GivesExpansion = true },
        ],
        // Chapter 17
        [
            new(17, "lanterns_s", "First Lamp", "Light one, and the next lights itself.") { After = ["workshop_4"], Gate = 30 },
        ],
        [
            new(17, "trader_2", "The Night Market",
                "Everything is half price, or half there.") { Unlocks = [("Trader", 7), ("Trader", 8), ("Trader", 9)] },
            new(17, "expansion_19", "The Bend in the Road", "There is always more round it.") { GivesExpansion = true },
        ],
        // Chapter 18
        [
            new(18, "clouds_s", "Steps of Mist", "Do not look down. There is nothing there to see.")
            {
                // Requires trader_2, so by now a city has all the trader levels that the tree
                // names, up to 9.
                After = ["trader_2"], Gate = 32,
            },
        ],
        [
            new(18, "ascended_1", "Weightless Marble", "Hold on to it with both hands.")
            {
                // The last step for this group in the tree. Chapters 18, 19 and 20 take the three
                // groups to 14 in turn, in the same order as chapters 12 to 14.
                Unlocks = [("Marble", 14), ("Steel", 14), ("Planks", 14)],
            },
            new(18, "grounds_1", "Marching on Air", "Mind the gap. It is all gap.") { Unlocks = [("TrainingGrounds", 3)],
                Drill = "heavy_ranged" },
            new(18, "expansion_20", "Floating Fields", "Tether the cows.") { GivesExpansion = true },
        ],
        // Chapter 19
        [
            new(19, "mirrors_s", "The Other Side", "It is very like this one, but tidier.") { After = ["ascended_1"], Gate = 34 },
        ],
        [
            new(19, "ascended_2", "Silk from Reflections", "Weave it backwards, or it unravels.")
            {
                // Named together with main_hall_4 by the next gate, so this column has no side
                // branch: a city must finish both.
                Unlocks = [("Crystal", 14), ("Scrolls", 14), ("Silk", 14)],
            },
            new(19, "main_hall_4", "The Hall of Mirrors", "Every mayor you ever had, all nodding.")
            {
                Unlocks = [("Townhall", 14)],
            },
        ],
        // Chapter 20
        [
            new(20, "music_s", "The First Note", "Everyone heard it, and everyone looked round.")
            {
                // Two parents make up the whole last column of chapter 19.
                After = ["ascended_2", "main_hall_4"], Gate = 36,
            },
        ],
        [
            new(20, "ascended_3", "Singing Gems", "In tune, once they have settled in.")
            {
                // Goes straight from 10 to 14, as this group has no step of 12. It also leads to
                // chorus_s, and so to the last chapter.
                Unlocks = [("Elixir", 14), ("MagicDust", 14), ("Gems", 14)],
            },
            new(20, "expansion_21", "Standing Room", "The whole town wants to listen.") { GivesExpansion = true },
        ],
        [
            new(20, "chorus_s", "The Chorus", "Nobody sings alone any more, not even in the bath.")
            {
                // The one rise in squad size that lies on the way to a later gate; the other six
                // are side branches. A city that skipped those has squads of 12 * (1 + 1) = 24
                // after this, and one that took them all has 12 * (1 + 7) = 96.
                After = ["ascended_3"], GivesSquadSize = true,
            },
        ],
        // Chapter 21
        [
            new(21, "provisions_s", "Open Doors", "Come in. There is always one more chair.")
            {
                // The last gate in the tree. ResearchFeature looks for it to place an advanced
                // start, giving the city provinces toward these 38 and most of the points for
                // chorus_s. A gated chapter added below would move that start.
                After = ["chorus_s"], Opens = [GameParts.Prosperity], Gate = 38,
            },
        ],
        [
            new(21, "work_s", "Many Hands", "And all of them washed before supper.") { Opens = [GameParts.CommunityWork] },
            new(21, "residence_5", "A House for Everyone", "With a key under every mat.")
            {
                Unlocks = [("Residential", 15), ("Workshop", 15), ("Townhall", 15)],
            },
            new(21, "expansion_22", "The Last Field", "Leave it empty, so that there is something to look forward to.")
            {
                GivesExpansion = true,
            },
        ],
    ];
}
