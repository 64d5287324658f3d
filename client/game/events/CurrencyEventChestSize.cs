namespace Tessary.Client.Game.Events;

/// <summary>
/// The size of an event chest. An event's cheapest chest is small, the next is medium, and the third is big.
/// </summary>
public enum CurrencyEventChestSize
{
    NONE = -1,
    SMALL,
    MEDIUM,
    BIG,
}
