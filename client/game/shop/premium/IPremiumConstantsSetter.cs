using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Shop.Premium;

public interface IPremiumConstantsSetter
{
    /// <summary>Of two constants with one name the later counts.</summary>
    void SetConstants(List<PremiumPriceVO>? constants);
}
