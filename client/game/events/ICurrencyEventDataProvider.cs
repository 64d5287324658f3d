using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Events;

public interface ICurrencyEventDataProvider
{
    /// <summary>The currency event that has just begun, or else the running one.</summary>
    ISeasonalEvent? GetNewOrActiveEvent();

    /// <summary>What the running event calls that currency or tool; empty if it has no name for it.</summary>
    string? GetEventCurrencyName(ResourceType resourceType);

    bool IsEventActive();

    ISeasonalEvent? GetActiveEvent();

    ICurrencyEventConfig? GetActiveEventConfig();
}
