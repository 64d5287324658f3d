namespace Tessary.Client.Game.Events;

public interface ICurrencyEventConfigDataProvider
{
    bool IsInitialized();
}
