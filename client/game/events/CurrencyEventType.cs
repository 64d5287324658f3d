namespace Tessary.Client.Game.Events;

/// <summary>The game that players play in a currency event.</summary>
public enum CurrencyEventType
{
    DEFAULT,
    THEATER,
    SHUFFLE,
    TILE,
    MERGE,
}
