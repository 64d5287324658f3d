/*
 * Supplies the translated tooltip texts for tools, currency and weighted rewards on the board. The
 * three mappings share the same two sub types as keys, so a new sub type needs an entry in each of
 * them.
 */
namespace Tessary.Client.Game.Events.Boards;

/// <summary>How a player gets at what lies hidden on the board, by the event's sub type.</summary>
public static class TileEventToolConstants
{
    private const string Amuni = "tile_amuni", MistyForest = "tile_mistyforest";

    /// <summary>
    /// Each read builds a new dictionary and calls Translation.Of again, so keep the result when
    /// looking up repeatedly. The indexer throws for a sub type without an entry.
    /// </summary>
    public static IReadOnlyDictionary<string, string> EventToToolTooltipNameMapping => new Dictionary<string, string>
    {
        [Amuni] = Translation.Of("Clear the dust from this tile before recovering this Tool."),
        [MistyForest] = Translation.Of("Clear the fog from this tile before recovering this Tool."),
    };

    public static IReadOnlyDictionary<string, string> EventToCurrencyTooltipNameMapping => new Dictionary<string, string>
    {
        [Amuni] = Translation.Of("Clear the dust from this tile before excavating the Amuni Knowledge."),
        [MistyForest] = Translation.Of("Clear the fog from this tile before recovering this Friendly Spirit."),
    };

    /// <summary>
    /// Unlike the other two mappings, each entry holds a title as well as a description.
    /// </summary>
    public static IReadOnlyDictionary<string, (string Title, string Description)> EventToWeightedRewardToTooltipNameMapping =>
        new Dictionary<string, (string, string)>
        {
            [Amuni] = (
                Translation.Of("Buried Treasure"),
                Translation.Of("Clear the dust from this tile before recovering this Buried Treasure.")),
            [MistyForest] = (
                Translation.Of("Lost Item"), Translation.Of("Clear the fog from this tile before recovering this Lost Item.")),
        };
}
