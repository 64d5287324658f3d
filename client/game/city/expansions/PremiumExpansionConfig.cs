/*
 * Keeps the full diamond price beside the requirements, which the constructor replaces if the
 * record carries a discount.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.Expansions;

/// <summary>Land that the player buys with diamonds. The requirements contain the price after the discount.</summary>
public sealed class PremiumExpansionConfig : ExpansionConfig
{
    public PremiumExpansionConfig(CityEntityPremiumExpansionVO vo) : base(vo)
    {
        // Must be read before the requirements are replaced below, or the full price would be
        // lost.
        OriginalPrice = Requirements!.Costs.GetValueFor(ResourceType.PREMIUM);
        DiscountPercent = vo.discountPercent;
        if (vo.discount is not null)
            Requirements = new CityEntityRequirements(vo.discount);
    }

    public int OriginalPrice { get; }

    public int DiscountPercent { get; }

    /// <summary>
    /// Goes by the percentage alone, not by whether the requirements were replaced.
    /// </summary>
    public bool IsDiscounted() => DiscountPercent > 0;

    public override string GetTypeAsString() => "premium";
}
