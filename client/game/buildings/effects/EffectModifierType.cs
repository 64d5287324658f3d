namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>Whether an effect adds a fixed amount or a share of the original amount.</summary>
public enum EffectModifierType
{
    VALUE,
    FACTOR,
}
