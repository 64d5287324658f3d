namespace Tessary.Client.Game.Events;

public interface ICurrencyEventDataProvider
{
    /// <summary>The currency event that has just begun, or else the running one.</summary>
    ISeasonalEvent? GetNewOrActiveEvent();

    bool IsEventActive();

    ISeasonalEvent? GetActiveEvent();

    ICurrencyEventConfig? GetActiveEventConfig();
}
