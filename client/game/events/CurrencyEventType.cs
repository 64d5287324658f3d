namespace Tessary.Client.Game.Events;

/// <summary>The board that a currency event is played on.</summary>
public enum CurrencyEventType
{
    DEFAULT,
    THEATER,
    SHUFFLE,
    TILE,
    MERGE,
}
