namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>How an effect's number is applied.</summary>
public enum EffectModifierType
{
    VALUE,
    FACTOR,
}
