/*
 * Picks a random search term out of the filter settings. The four public methods differ only in
 * the array they pass to OneOf, and the settings are loaded again on each call.
 */
using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Inventory;

/// <summary>Suggests search terms for the inventory's search field.</summary>
public interface IInventorySuggestionsDataProvider
{
    string GetRandomSpellSuggestion();

    string GetRandomInstantSuggestion();

    string GetRandomCityEntitySuggestion();

    string GetRandomSorcerySuggestion();
}

public sealed class InventorySuggestionsDataProvider(ISettings settings) : IInventorySuggestionsDataProvider
{
    public string GetRandomSpellSuggestion() => OneOf(settings.GetInventoryFilterKeys()?.Spells);

    public string GetRandomInstantSuggestion() => OneOf(settings.GetInventoryFilterKeys()?.Instants);

    public string GetRandomCityEntitySuggestion() => OneOf(settings.GetInventoryFilterKeys()?.CityEntities);

    public string GetRandomSorcerySuggestion() => OneOf(settings.GetInventoryFilterKeys()?.Sorceries);

    /// <summary>
    /// Missing settings and an empty array both give an empty string. The length is checked first
    /// because an empty array has no valid index. With three keys, the index must be 0, 1 or 2, so
    /// Range has to exclude its upper bound.
    /// </summary>
    private string OneOf(string[]? keys) =>
        keys is { Length: > 0 } ? this._(keys[Stage.Current.Get<RandomSource>().Range(0, keys.Length)]) : "";
}
