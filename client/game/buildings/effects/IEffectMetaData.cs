namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>How an effect is shown.</summary>
public interface IEffectMetaData
{
    string? IconId { get; }
    string? Name { get; }

    /// <summary>The id of a value formatter.</summary>
    string Format { get; }

    /// <summary>The id of a value calculator.</summary>
    string Calculator { get; }

    bool IsBoosted { get; }
}
