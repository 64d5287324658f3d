/*
 * Gathers the string keys of help screens as constants, with a method that lists nearly all of
 * them in a new array. A key is meant for a lookup such as HelpStaticDataModel's, which compares
 * it with the sub type of the loaded help data. The array is written by hand, so a new constant is
 * not returned until it is added there too.
 */
namespace Tessary.Client.Game.Hud.Help;

/// <summary>The keys of the help screens.</summary>
public static class HelpScreenDataType
{
    /// <summary>
    /// A lookup compares the value, not the constant's name, and the two can differ:
    /// FELLOWSHIP_ADVENTURES stands for "multiplayerEvent". HelpStaticDataModel ignores case, so
    /// two values that differ only in case would mean the same screen. Constants are copied into
    /// the assemblies that use them, so those must be rebuilt after a value changes.
    /// </summary>
    public const string
        CHALLENGE_EVENT = "challengeEvent",
        CURRENCY_EVENT = "easter_xviii",
        AUTUMN_CURRENCY_EVENT = "autumn_xviii",
        THEATER_EVENT = "summer_xviii",
        TOURNAMENT = "tournament_one_encounter",
        SET_BUILDINGS = "set_buildings",
        EVOLVING_BUILDINGS = "evolving_buildings",
        ANCIENT_WONDERS = "ancient_wonders",
        MANA = "mana",
        FELLOWSHIP_ADVENTURES = "multiplayerEvent",
        WINTER_CURRENCY_EVENT = "winter_xviii",
        CARNIVAL_EVENT = "carnival_xx",
        EASTER_EVENT = "easter_xix",
        EASTER_20_EVENT = "easter_xx",
        SUMMER_19_EVENT = "summer_xix",
        MERMAIDS_19_EVENT = "mm_xix",
        AUTUMN19_CURRENCY_EVENT = "autumn_xix",
        WINTER19_CURRENCY_EVENT = "winter_xix",
        MAY_20_EVENT = "may_xx",
        JUNE_20_EVENT = "june_xx",
        SCROLL_SORCERERS_EVENT = "scroll_sorcerers",
        SEPTEMBER_20_EVENT = "september_xx",
        OCTOBER_20_EVENT = "october_xx",
        SHUFFLE_POSTAL_EVENT = "shuffle_postal",
        THEATER_EASTER = "theater_easter",
        SHUFFLE_GARDEN = "shuffle_garden",
        SCROLL_AQUATIC_EVENT = "scroll_aquatic",
        FELLOWSHIP_PERKS = "guild_perks",
        THEATER_ZODIAC = "theater_zodiac",
        TILE_MISTYFOREST = "tile_mistyforest",
        TILE_AMUNI = "tile_amuni",
        CAULDRON = "cauldron",
        MERGE_DWARVENGAME = "merge_dwarvengame",
        SEASON_DREAMS = "season_dreams",
        SEASON_JOY = "season_joy",
        SEASON_SECRETS = "season_secrets",
        SEASON_TRIUMPH = "season_triumph",
        MERGE_KITCHEN = "merge_kitchen",
        MERCHANT = "merchant",
        Constructs = "gr9";

    /// <summary>Returns a new array of the keys above, without <see cref="MERCHANT"/> and <see cref="Constructs"/>.</summary>
    public static string[] GetAllNames() =>
    [
        CHALLENGE_EVENT, CURRENCY_EVENT, AUTUMN_CURRENCY_EVENT, THEATER_EVENT, TOURNAMENT, SET_BUILDINGS, EVOLVING_BUILDINGS,
        ANCIENT_WONDERS, MANA, FELLOWSHIP_ADVENTURES, WINTER_CURRENCY_EVENT, CARNIVAL_EVENT, EASTER_EVENT, EASTER_20_EVENT,
        SUMMER_19_EVENT, MERMAIDS_19_EVENT, AUTUMN19_CURRENCY_EVENT, WINTER19_CURRENCY_EVENT, MAY_20_EVENT, JUNE_20_EVENT,
        SCROLL_SORCERERS_EVENT, SEPTEMBER_20_EVENT, OCTOBER_20_EVENT, SHUFFLE_POSTAL_EVENT, THEATER_EASTER, SHUFFLE_GARDEN,
        SCROLL_AQUATIC_EVENT, FELLOWSHIP_PERKS, THEATER_ZODIAC, TILE_MISTYFOREST, TILE_AMUNI, CAULDRON, MERGE_DWARVENGAME,
        SEASON_DREAMS, SEASON_JOY, SEASON_SECRETS, SEASON_TRIUMPH, MERGE_KITCHEN,
    ];
}
