namespace Tessary.Client.Game.Model.Effects;

public interface IEffect
{
    /// <summary>The id of the entity that the effect sits on.</summary>
    string? OwnerId { get; }

    IEffectConfig Config { get; }
}
