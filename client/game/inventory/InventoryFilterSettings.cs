/*
 * Holds the search field's keys and loads them from the settings under the class's own name, so
 * renaming the class changes which entry is read.
 */
using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Inventory;

/// <summary>Keys of what the inventory's search field suggests, and of the keywords it understands.</summary>
public sealed class InventoryFilterSettings
{
    public string[] Spells { get; init; } = [];

    public string[] Instants { get; init; } = [];

    public string[] CityEntities { get; init; } = [];

    public string[] Sorceries { get; init; } = [];

    public string Set { get; init; } = "";

    public string Evolving { get; init; } = "";

    public string Expiring { get; init; } = "";
}

public static class InventorySettings
{
    /// <summary>
    /// Loads on each call. The result can be null, so callers have to check it.
    /// </summary>
    public static InventoryFilterSettings? GetInventoryFilterKeys(this ISettings settings) =>
        settings.Load<InventoryFilterSettings>(nameof(InventoryFilterSettings));
}
