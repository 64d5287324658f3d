namespace Tessary.Client.Game.Events;

/// <summary>
/// The size of an event chest. Of an event's three chests, the cheapest is small and the most expensive is big.
/// </summary>
public enum CurrencyEventChestSize
{
    NONE = -1,
    SMALL,
    MEDIUM,
    BIG,
}
