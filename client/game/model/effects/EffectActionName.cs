namespace Tessary.Client.Game.Model.Effects;

/// <summary>What an effect does.</summary>
public sealed record EffectActionName(string Name)
{
    public static readonly EffectActionName WISHING_WELL = new("wishing_well");
}
