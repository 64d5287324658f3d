namespace Tessary.Client.Game.Inventory;

/// <summary>Words to try in the inventory's search field.</summary>
public interface IInventorySuggestionsDataProvider
{
    string GetRandomSpellSuggestion();

    string GetRandomInstantSuggestion();

    string GetRandomCityEntitySuggestion();

    string GetRandomSorcerySuggestion();
}
