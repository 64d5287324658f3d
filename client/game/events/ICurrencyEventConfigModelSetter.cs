namespace Tessary.Client.Game.Events;

public interface ICurrencyEventConfigModelSetter
{
    /// <summary>One that is there already wins.</summary>
    void AddConfig(CurrencyEventConfig config);
}
