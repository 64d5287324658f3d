/*
 * Holds the first part of the research tree as data: five chapters of five columns, each column an
 * array of technologies. Research decides from these entries what a city may work on,
 * ResearchRecords turns them into the client's tree, and FormerPrices derives older prices from
 * their chapter and column. After names parents by key, and each key listed here belongs to the
 * column just before. Cities keep invested points and finished research under these keys, so
 * renaming one cuts older cities off from their progress. ShortChapters carries the tree on from
 * expansion_8, the last entry.
 */
namespace Tessary.World.Features;

/// <summary>The research tree's columns for the first five chapters, which open most parts of the game.</summary>
internal static class FullChapters
{
    /// <summary>
    /// After is left out where the column before holds a single technology, or where no column
    /// comes before. Where that column holds several, each entry says which of them it needs.
    /// Adding a second technology to a single-entry column therefore calls for a look at the column
    /// that follows. The initializer also reads Spells.All[0] and Spells.All[1], so with fewer than
    /// two spells this type would fail on first use.
    /// </summary>
    public static readonly Technology[][] Columns =
    [
        // Chapter 1
        [
            new(1, "main_hall_s", "Town Charter", "A city needs a hall, and a hall needs room to grow.")
            {
                // With no After and no Gate, this is where the tree begins. Research.ChapterOf
                // takes a maximum over finished technologies and throws if there are none; a city
                // that has finished just this one is in chapter 1.
                Unlocks = [("Townhall", 2)], Opens = [GameParts.WorldMap],
            },
        ],
        [
            new(1, "workshop_s", "Craftsmanship", "A bench, good light, and someone who knows how.")
            {
                // The same building returns with a higher number each time: Workshop has 1 here, 5
                // in chapter 2, 10 in chapter 4, and then 12, 14 and 15 in ShortChapters. A new
                // step has to fit between its neighbors.
                Unlocks = [("Workshop", 1)],
            },
        ],
        [
            new(1, "wealth_s_1", "Civic Pride", "People work better for a place they like to look at.")
            {
                Unlocks = [("Culture1", 1)],
            },
        ],
        [
            new(1, "good_bonus_1", "Native Stone", "Your land is rich in marble, if you know where to dig.")
            {
                // FavouredQuality counts from 1, while city.BoostedGoods counts from 0, so this
                // entry shows the client BoostedGoods[0]. It also makes ResearchRecords send the
                // category "bonusgood", whatever Category says.
                Unlocks = [("Marble", 1)], FavouredQuality = 1, Marker = "good",
            },
            new(1, "barracks_s", "Town Watch", "Not every visitor comes to trade.")
            {
                Unlocks = [("Barracks", 1)], Marker = "army",
            },
            new(1, "expansion_1", "Surveying", "A rope, some pegs, and an argument with the neighbors.")
            {
                GivesExpansion = true,
            },
        ],
        [
            new(1, "builders_1", "Scaffolding", "The higher the planks, the fewer the volunteers.")
            {
                // Research.Next wants all parents finished, so this needs both technologies, while
                // scouting_1 needs barracks_s alone. No After names expansion_1, so a city can
                // pass it by and come back to it later.
                After = ["good_bonus_1", "barracks_s"], Unlocks = [("WorkerHut", 4)],
            },
            new(1, "scouting_1", "Trail Signs", "The second scout walks faster, because the first one left arrows.")
            {
                After = ["barracks_s"], Category = "scouting", Opens = [GameParts.Videos],
            },
        ],
        // Chapter 2
        [
            new(2, "trader_s", "Open Market", "Other cities have what you lack.")
            {
                // The gate stands on this entry alone. Research.OpenGate asks for one cleared
                // province and then records chapter 2, not this key, as opened. The rest of the
                // chapter has a Gate of 0 and is held back by its parents only.
                After = ["builders_1"], Unlocks = [("Trader", 1)], Opens = [GameParts.Neighbourhood], Gate = 1,
                Marker = "neighbourhood",
            },
        ],
        [
            new(2, "goods_1", "Forge and Saw", "What stone cannot do, steel and timber can.")
            {
                // Steel and Planks start a chapter later than Marble. From manufactories_1 on the
                // three rise together, to 5, 10, 12 and 14, so a change to one of them usually
                // concerns the other two.
                Unlocks = [("Steel", 1), ("Planks", 1)],
            },
            new(2, "wealth_s_2", "Waterworks", "Clear water, where everyone can admire it.")
            {
                Unlocks = [("Culture2", 1)], Opens = [GameParts.Fellowships], Marker = "guild",
            },
            new(2, "expansion_2", "Land Clearing", "The brambles have had their turn.") { GivesExpansion = true },
        ],
        [
            new(2, "street_1", "Paving", "An end to lost boots.") { After = ["wealth_s_2"], Unlocks = [("Cobbled", 1)] },
            new(2, "residence_1", "Upper Floors", "When the street is full, build toward the sky.")
            {
                After = ["wealth_s_2", "goods_1"], Unlocks = [("Residential", 5)],
            },
            new(2, "workshop_1", "Guild Rules", "Masters, journeymen, and a proper way to do things.")
            {
                After = ["goods_1"], Unlocks = [("Workshop", 5)],
            },
            new(2, "squad_1", "Marching Order", "Left, right, and nobody on anybody's heels.")
            {
                After = ["goods_1"], GivesSquadSize = true,
            },
        ],
        [
            new(2, "main_hall_1", "City Council", "More voices, and a bigger room to raise them in.")
            {
                // Through these two parents a city must have finished both goods_1 and wealth_s_2.
                // The entry squad_1 lies on neither path, so a city can reach later chapters
                // without its larger squads.
                After = ["residence_1", "workshop_1"], Unlocks = [("Townhall", 5)],
            },
            new(2, "portrait_1", "The Painter's Visit", "He charges by the hour and paints by the week.")
            {
                After = ["street_1"], Portrait = "bard",
            },
        ],
        [
            new(2, "expansion_3", "Drainage", "Yesterday's marsh is tomorrow's market square.")
            {
                // Shares its parent with manufactories_1, but academy_s names only the latter.
                // This expansion can wait without holding up chapter 3.
                After = ["main_hall_1"], GivesExpansion = true,
            },
            new(2, "manufactories_1", "Water Power", "Let the river do the heavy work.")
            {
                After = ["main_hall_1"], Unlocks = [("Marble", 5), ("Steel", 5), ("Planks", 5)],
            },
        ],
        // Chapter 3
        [
            new(3, "academy_s", "Arcane Studies", "The old relics still have something to say.")
            {
                // The spell is chosen by its position in Spells.All, so reordering that list
                // changes what is unlocked here. The Extra of crafting_s reads the same position,
                // which keeps the two on one spell. The gate is compared with the same province
                // count as the gate of chapter 2, so a city that had one province needs just one
                // more.
                After = ["manufactories_1"], Unlocks = [("MagicAcademy", 1)], Spell = Spells.All[0].Id, Gate = 2,
                Marker = "spells",
            },
        ],
        [
            new(3, "goods_2", "Fine Crafts", "Some things are worth doing slowly.")
            {
                // These three form a second group that rises together: 1 here, 10 in
                // manufactories_3, then 12 and 14 in ShortChapters.
                Unlocks = [("Crystal", 1), ("Scrolls", 1), ("Silk", 1)],
            },
            new(3, "armory_s", "Standing Army", "A sword for every recruit, and one to spare.")
            {
                Unlocks = [("Armory", 1), ("Barracks", 5)], Drill = "light_melee",
            },
            new(3, "expansion_4", "Terracing", "A hill is only level ground that has not been asked.") { GivesExpansion = true },
        ],
        [
            new(3, "tournament_s", "Tilting Yard", "Honor, glory, and a great deal of mud.")
            {
                // ResearchRecords sends a Category as it stands, and "city" where there is none,
                // as for wealth_s_3 below.
                After = ["armory_s"], Opens = [GameParts.Tournaments], Category = "tournament", Marker = "tournaments_tech",
            },
            new(3, "wealth_s_3", "Gardening", "Nature, with the untidy parts left out.")
            {
                After = ["goods_2"], Unlocks = [("Culture3", 1)],
            },
            new(3, "crafting_s", "Alchemist's Bench", "Measure twice, stir once, stand back.")
            {
                After = ["goods_2"], Opens = [GameParts.Crafting], Marker = "crafting",
                Extra = new Amounts { [Spells.All[0].Id] = 1 },
            },
        ],
        [
            new(3, "scouting_2", "Pathfinders", "They get lost less often than anyone else, and never admit it.")
            {
                After = ["tournament_s"], Category = "scouting",
            },
            new(3, "squad_2", "Banners and Drums", "You cannot lose an army that can hear itself.")
            {
                After = ["tournament_s"], GivesSquadSize = true,
            },
            new(3, "good_bonus_2", "Deep Veins", "The second seam is always better than the first.")
            {
                After = ["crafting_s", "wealth_s_3"], FavouredQuality = 2,
            },
            new(3, "builders_2", "Cranes", "Up goes the beam, and up go the bets on whether it stays there.")
            {
                After = ["wealth_s_3"], Unlocks = [("WorkerHut", 5)],
            },
        ],
        [
            new(3, "residence_2", "Town Houses", "Tall windows, and neighbors to be seen from them.")
            {
                // Both parents lead back to goods_2, by way of wealth_s_3 and crafting_s. The
                // branch of armory_s, tournament_s, scouting_2 and squad_2 does not join here, so
                // a city can finish this technology without any of it.
                After = ["good_bonus_2", "builders_2"], Unlocks = [("Residential", 10)],
            },
        ],
        // Chapter 4
        [
            new(4, "wonders_1", "A Dream in Stone", "Everyone saw the same tower in their sleep. So build it.")
            {
                // Wonder is a number from which ResearchRecords builds the blueprint name
                // "Wonder1". It is separate from Opens, which unlocks the wonders as a part of the
                // game; wonders_2 needs only the number.
                Opens = [GameParts.Wonders], Gate = 3, Marker = "ancient_wonder", Wonder = 1,
            },
        ],
        [
            new(4, "workshop_2", "Master Workshops", "Apprentices now come from three valleys away.")
            {
                // Three branches start in this column. This one runs through spire_s to
                // barracks_2, street_2 through adventures_s to spells_2, and expansion_5 through
                // expansion_6 to scouting_3. The first two meet again in main_hall_2, and the
                // third ends by itself.
                Unlocks = [("Workshop", 10)],
            },
            new(4, "street_2", "Mosaics", "Why should the ground be the dullest part of town?") { Unlocks = [("Ornate", 1)] },
            new(4, "expansion_5", "Outer Walls", "The city has outgrown its coat again.") { GivesExpansion = true },
        ],
        [
            new(4, "spire_s", "The Stair in the Clouds", "It was not there yesterday. It has always been there.")
            {
                After = ["workshop_2"], Opens = [GameParts.Spire], Marker = "spire",
            },
            new(4, "adventures_s", "Fellowship of the Road", "Many packs, one map, and a song that nobody finishes.")
            {
                After = ["street_2"], Opens = [GameParts.Adventures],
            },
            new(4, "expansion_6", "Bridges", "The far bank has been looking at you for years.")
            {
                After = ["expansion_5"], GivesExpansion = true,
            },
        ],
        [
            new(4, "barracks_2", "War College", "Battles are cheaper on paper.")
            {
                // One entry can carry several rewards: here the client is told of buildings and
                // also of a unit. Drill goes to Units.ImprovedBy together with the people, so the
                // same word can stand for a different unit in each people.
                After = ["spire_s"], Unlocks = [("Barracks", 10), ("Armory", 10)], Drill = "light_ranged",
            },
            new(4, "spells_2", "Master's Touch", "It is all in the wrist, and in the relic up your sleeve.")
            {
                After = ["adventures_s"], Spell = Spells.All[1].Id, Drill = "mage",
            },
            new(4, "scouting_3", "Far Runners", "They bring back news, berries, and other people's dogs.")
            {
                After = ["expansion_6"], Category = "scouting",
            },
        ],
        [
            new(4, "main_hall_2", "Seat of the Realm", "Envoys should have something to write home about.")
            {
                After = ["barracks_2", "spells_2"], Unlocks = [("Townhall", 10)],
            },
            new(4, "squad_3", "Winter Quarters", "A warm regiment stays a large one.")
            {
                After = ["barracks_2"], GivesSquadSize = true,
            },
        ],
        // Chapter 5
        [
            new(5, "goods_3", "Precious Arts", "Small things of great worth.")
            {
                // The gate steps from 3 to 5, so this chapter asks for two more provinces than the
                // one before, where earlier chapters asked for one more. Elixir, MagicDust and
                // Gems are the third group that rises together.
                After = ["main_hall_2"], Unlocks = [("Elixir", 1), ("MagicDust", 1), ("Gems", 1)], Gate = 5,
            },
        ],
        [
            new(5, "wealth_s_4", "High Culture", "A city is what it does in the evening.") { Unlocks = [("Culture4", 1)] },
            new(5, "manufactories_2", "Clockwork", "Wheels within wheels, and all of them working.")
            {
                Unlocks = [("Marble", 10), ("Steel", 10), ("Planks", 10)],
            },
            new(5, "expansion_7", "Garden Suburbs", "Close enough for market, far enough for birdsong.")
            {
                GivesExpansion = true,
            },
        ],
        [
            new(5, "cauldron_s", "The Witch's Kettle", "She stirs by moonlight and will not say why it smells of pears.")
            {
                // Shares its parent with wonders_2. Neither of them leads to the end of the
                // chapter, which is reached through manufactories_2, good_bonus_3 and
                // manufactories_3.
                After = ["wealth_s_4"], Opens = [GameParts.Cauldron], Marker = "cauldron",
            },
            new(5, "wonders_2", "The Second Dream", "This time everyone remembered the doors as well.")
            {
                After = ["wealth_s_4"], Wonder = 2,
            },
            new(5, "good_bonus_3", "Secret Recipes", "Written down once, in a hand that nobody can read.")
            {
                After = ["manufactories_2"], FavouredQuality = 3,
            },
        ],
        [
            new(5, "manufactories_3", "Grand Ateliers", "Your seal is known in every port.")
            {
                // Sole parent of expansion_8, which makes it the one entry of this column that a
                // city needs to leave the chapter.
                After = ["good_bonus_3"], Unlocks = [("Crystal", 10), ("Scrolls", 10), ("Silk", 10)],
            },
            new(5, "scouting_4", "Maps of Everything", "With a blank corner, for politeness.")
            {
                After = ["cauldron_s"], Category = "scouting",
            },
            new(5, "squad_4", "Grand Parade", "Every boot shines, and most of them match.")
            {
                After = ["cauldron_s"], GivesSquadSize = true, Drill = "heavy_melee",
            },
            new(5, "portrait_2", "Master and Model", "Sit still. No, stiller than that.")
            {
                After = ["wonders_2"], Portrait = "storyteller",
            },
        ],
        [
            new(5, "expansion_8", "Far Horizons", "From the tower, everything you can see is home.")
            {
                // The first technology in ShortChapters names this key in its After. Renaming this
                // entry, or putting another at the end of the chapter, means changing that link as
                // well.
                After = ["manufactories_3"], GivesExpansion = true,
            },
        ],
    ];
}
