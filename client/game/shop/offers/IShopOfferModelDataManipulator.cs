namespace Tessary.Client.Game.Shop.Offers;

public interface IShopOfferModelDataManipulator
{
    void SetLastOpenedOfferTargetId(string? targetId);

    /// <summary>Replaces all offers. The one that ends first is announced when it does.</summary>
    void SetCurrentOffers(IReadOnlyList<IOffer> offers);
}
