namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>What a trophy goblet triggered.</summary>
public interface IGobletEffect
{
    int Id { get; }

    /// <summary>The potion effect's id.</summary>
    string EffectId { get; }

    bool IsCritical { get; }

    /// <summary>Its strength, as a fraction.</summary>
    double Value { get; }

    /// <summary>In seconds.</summary>
    int Duration { get; }
}
