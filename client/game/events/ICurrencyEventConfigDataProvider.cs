namespace Tessary.Client.Game.Events;

public interface ICurrencyEventConfigDataProvider
{
    /// <summary>A missing one is reported.</summary>
    CurrencyEventConfig? GetEventConfig(string id);

    bool IsInitialized();
}
