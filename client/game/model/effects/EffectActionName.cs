namespace Tessary.Client.Game.Model.Effects;

/// <summary>What an effect does.</summary>
public sealed record EffectActionName(string Name)
{
    public static readonly EffectActionName WISHING_WELL = new("wishing_well");
    public static readonly EffectActionName UNLIMITED_HELP = new("unlimited_help");
    public static readonly EffectActionName AW_UNURIUM_PER_COIN_PICKUP = new("aw_unurium_per_coin_pickup");
}
