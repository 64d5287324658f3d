namespace Tessary.Client.Game.Shop;

[Unbuilt]
public interface IPremiumShopModelSetters
{
    /// <summary>Whether the shop opens at the daily gift next time.</summary>
    void SetShouldScrollToGift(bool value);
}
