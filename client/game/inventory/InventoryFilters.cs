using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Inventory;

/// <summary>
/// Translation keys for the inventory's search field: examples of search terms for each tab, and special keywords.
/// </summary>
public sealed class InventoryFilters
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
    public static InventoryFilters? GetInventoryFilterKeys(this ISettings settings) =>
        settings.Load<InventoryFilters>(nameof(InventoryFilters));
}
