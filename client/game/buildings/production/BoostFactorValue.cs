namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Adds up several boosts. Factors and fixed amounts have separate totals.</summary>
public sealed class BoostFactorValue(float factor, float additiveValue)
{
    public float Factor { get; private set; } = factor;
    public float AdditiveValue { get; private set; } = additiveValue;

    public void AddBoostFromBoostSource(BoostConfig? config)
    {
        if (config?.Modifier == BoostModifierType.FACTOR)
            Factor += config.Value;
        else
            AdditiveValue += config?.Value ?? 0;
    }
}
