using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Production;

public enum BoostModifierType
{
    VALUE,
    FACTOR,
}

/// <summary>One source of a boost. Any modifier but "factor" adds a plain value.</summary>
public sealed class BoostConfig(BoostSourceVO vo)
{
    public float Value { get; } = (float)vo.value;
    public BoostModifierType Modifier { get; } = vo.modifier == "factor" ? BoostModifierType.FACTOR : BoostModifierType.VALUE;
    public BoostCategory Category { get; } = BoostCategory.GetWithVO(vo);
}
