using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Production;

public enum BoostModifierType
{
    VALUE,
    FACTOR,
}

/// <summary>One boost. A "factor" adds a share of the production. Any other modifier adds a fixed amount.</summary>
public sealed class BoostConfig(BoostSourceVO vo)
{
    public float Value { get; } = (float)vo.value;
    public BoostModifierType Modifier { get; } = vo.modifier == "factor" ? BoostModifierType.FACTOR : BoostModifierType.VALUE;
    public BoostCategory Category { get; } = BoostCategory.GetWithVO(vo);
}
