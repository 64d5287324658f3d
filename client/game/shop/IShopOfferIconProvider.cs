namespace Tessary.Client.Game.Shop;

public interface IShopOfferIconProvider
{
    /// <summary>The picture of an offer's button, or one that fits all.</summary>
    /// <param name="key">The offer's id; of one that sells for diamonds, its call to action.</param>
    Sprite? GetShopOfferIcon(string key);
}
