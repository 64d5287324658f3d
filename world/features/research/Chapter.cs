namespace Tessary.World.Features;

/// <summary>A chapter of the research tree. In some chapters, guests of another people come to the city.</summary>
/// <param name="GuestRace">The client's id for the guest people of the chapter; null if there are no guests.</param>
/// <param name="Brings">What is new in the chapter. Players never see this text.</param>
internal sealed record Chapter(string Name, string? GuestRace, string Brings)
{
    public static readonly Chapter[] All =
    [
        /*  1 */ new("First Fires", null, "houses, workshops, marble; the world map and scouting"),
        /*  2 */ new("The Market Town", null, "steel and planks, barracks; the trader with the neighbourhood, fellowships"),
        /*  3 */ new("Crafts and Learning", null, "crystal, scrolls and silk, academy and spells; tournaments, crafting"),
        /*  4 */ new("The Walled City", null, "armories; ancient wonders, the spire, fellowship adventures"),
        /*  5 */ new("The Golden Age", null, "elixir, magic dust and gems; the cauldron"),
        /*  6 */ new(
            "Guests from the Deep", "dwarfs",
            "a portal, a settlement of roads and mines, copper and granite; the mercenary camp"),
        /*  7 */ new("Guests on the Wind", "fairies", "a portal, a settlement of gardens, sunset essence and night essence"),
        /*  8 */ new("Loud Neighbors", "orcs", "orcs as a resource, producing armories"),
        /*  9 */ new("The Listening Wood", "gr4", "mana, which decays"),
        /* 10 */ new("The Tower of Questions", "gr5", "switchable buildings, the training grounds"),
        /* 11 */ new("The Long Table", "gr6", "upgrades of the trader"),
        /* 12 */ new("Fire, Water, Stone", "gr7", "sentient goods of the first quality, seeds"),
        /* 13 */ new("The River of Sand", "gr8", "sentient goods of the second quality, unurium"),
        /* 14 */ new("Thinking Machines", "gr9", "sentient goods of the third quality"),
        /* 15 */ new("Old Friends", "gr10", "the greatest houses"),
        /* 16 */ new("The Quiet Sea", null, "the greatest workshops"),
        /* 17 */ new("The Lantern Road", "ch17", "the greatest gardens"),
        /* 18 */ new("Above the Clouds", "ch18", "ascended goods of the first quality"),
        /* 19 */ new("The Mirror Court", "ch19", "ascended goods of the second quality"),
        /* 20 */ new("The Great Music", "ch20", "ascended goods of the third quality; rhythm, melody and accompaniment"),
        /* 21 */ new("A City of Many", null, "provisions: prosperity and community work"),
    ];

    /// <summary>How many times more a building that grows with the chapters yields than in the first chapter.</summary>
    public static int WorthOf(int chapter) => chapter * (chapter + 1) / 2;
}
