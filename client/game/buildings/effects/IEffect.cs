namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>An effect that the player has now.</summary>
public interface IEffect
{
    IEffectConfig Config { get; }
    int ConfigId { get; }

    /// <summary>The id of the entity that the effect sits on.</summary>
    string? OwnerId { get; }

    string? Owner { get; }
    bool IsPermanent { get; }

    /// <summary>Its action.</summary>
    string Name { get; }

    int Value { get; }
    float Factor { get; }
    int Level { get; }
    int Stage { get; }

    /// <summary>Seconds, counted down by the model; may drop below 0.</summary>
    int RemainingTime { get; set; }

    float FactorByLevelAndStage { get; }
    string? Type { get; }
}
