namespace Tessary.Client.Core.Libraries.CrossPromotion;

/// <summary>The system's service that knows the id which the maker's games share. A desktop has none.</summary>
public interface INativeCrossPromotionService
{
    void RequestVendorID(Action<string> answer);
}
