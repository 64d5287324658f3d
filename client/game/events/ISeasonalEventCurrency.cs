namespace Tessary.Client.Game.Events;

public interface ISeasonalEventCurrency
{
    string Name { get; }
}
