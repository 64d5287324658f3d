namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>
/// The definition of an effect. Its number for a level or stage is a "factor" as it stands and a "value" when rounded up; it is 0
/// where the table has none.
/// </summary>
public interface IEffectConfig
{
    int Id { get; }
    string Action { get; }
    EffectModifierType ModifierType { get; }

    /// <summary>In seconds.</summary>
    int Duration { get; }

    string? Type { get; }

    /// <summary>The name of the <see cref="EffectSource"/> that rescales it.</summary>
    string? Source { get; }

    EffectActionName EffectName { get; }

    /// <summary>The base names of the buildings that grant it.</summary>
    IReadOnlyList<string> Origins { get; }

    IReadOnlyList<string> Targets { get; }
    IEffectMetaData? EffectMetaData { get; }

    /// <summary>0 until a source applies.</summary>
    float SourceFactor { get; }

    bool CanExpire { get; }

    /// <summary>The proxy effect that stands for this one on the building <see cref="ProxyBuildingId"/>.</summary>
    int? ProxyEffectId { get; }

    string? ProxyBuildingId { get; }
    int MaxFactorLevel { get; }
    int GetValueByLevel(int level);
    int GetValueByStage(int stage);
    float GetFactorByLevel(int level);
    float GetFactorByStage(int stage);
    float GetFactorByLevelAndStage(int level, int stage);

    /// <summary>As the static data gives it, without any rescaling.</summary>
    float GetOriginalValue(int level);

    /// <inheritdoc cref="GetOriginalValue"/>
    float GetOriginalValueByStage(int stage);

    bool HasOrigin(string id);

    /// <param name="optionId">Asks for a target that is one product of the building rather than all of it.</param>
    bool HasTarget(string id, int? optionId = null);

    /// <summary><see cref="HasTarget"/> goes on answering for the earlier targets too.</summary>
    void SetTargets(IReadOnlyList<string> targets);
}
