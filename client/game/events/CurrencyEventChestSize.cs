namespace Tessary.Client.Game.Events;

/// <summary>An event chest's place among the three, by price.</summary>
public enum CurrencyEventChestSize
{
    NONE = -1,
    SMALL,
    MEDIUM,
    BIG,
}
