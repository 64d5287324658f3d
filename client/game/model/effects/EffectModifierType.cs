namespace Tessary.Client.Game.Model.Effects;

/// <summary>How an effect's number is applied.</summary>
public enum EffectModifierType
{
    VALUE,
    FACTOR,
}
