/*
 * CashShopGroup parses these names from text, so renaming one breaks parsing.
 */
namespace Tessary.Client.Game.Shop;

public enum CashShopGroupType
{
    /// <summary>Diamonds.</summary>
    NORMAL,
    PACKAGES,
}
