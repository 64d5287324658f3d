namespace Tessary.Client.Core.Libraries.CrossPromotion;

/// <summary>Knows the id by which the maker's games recognise a player.</summary>
public interface INativeCrossPromotionService
{
    void RequestVendorID(Action<string> answer);
}
