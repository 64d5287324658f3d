using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>How an effect is shown.</summary>
public interface IEffectMetaData
{
    string? IconId { get; }
    string? Name { get; }

    /// <summary>The id of the format for <see cref="IBonusValueFormattingProvider"/>.</summary>
    string Format { get; }

    /// <summary>The id of the calculator for <see cref="IBonusValueCalculationProvider"/>.</summary>
    string Calculator { get; }

    bool IsBoosted { get; }
}

public sealed class EffectMetaData(EffectConfigMetadataVO vo) : IEffectMetaData
{
    public string? IconId => vo.iconId;
    public string? Name => vo.name;
    public string Format => vo.format ?? "";
    public string Calculator => vo.calculator ?? "";
    public bool IsBoosted => vo.boosted;
}

/// <summary>
/// The definition of an effect. A "factor" is the exact strength of the effect, and a "value" is the strength rounded up.
/// </summary>
public interface IEffectConfig
{
    int Id { get; }
    string Action { get; }
    EffectModifierType ModifierType { get; }

    /// <summary>In seconds.</summary>
    int Duration { get; }

    string? Type { get; }

    /// <summary>The name of the <see cref="EffectSource"/>, a factor from the server that multiplies this effect.</summary>
    string? Source { get; }

    EffectActionName EffectName { get; }

    /// <summary>The base names of the buildings that grant the effect.</summary>
    IReadOnlyList<string> Origins { get; }

    IReadOnlyList<string> Targets { get; }
    IEffectMetaData? EffectMetaData { get; }

    /// <summary>The factor from the server that multiplies this effect. 0 until the server has sent the factor.</summary>
    float SourceFactor { get; }

    bool CanExpire { get; }

    /// <summary>Several buildings can have their own versions of one effect. All these versions share this id.</summary>
    int? ProxyEffectId { get; }

    string? ProxyBuildingId { get; }
    int MaxFactorLevel { get; }
    int GetValueByLevel(int level);
    int GetValueByStage(int stage);
    float GetFactorByLevel(int level);
    float GetFactorByStage(int stage);
    float GetFactorByLevelAndStage(int level, int stage);

    /// <summary>The number from the static data, neither rounded nor multiplied by <see cref="SourceFactor"/>.</summary>
    float GetOriginalValue(int level);

    /// <inheritdoc cref="GetOriginalValue"/>
    float GetOriginalValueByStage(int stage);

    bool HasOrigin(string id);

    /// <param name="id">The base name of a building, the id of a spell or the name of a resource.</param>
    /// <param name="optionId">The number of one of the building's products, to check only this product.</param>
    bool HasTarget(string id, int? optionId = null);

    /// <summary>Replaces <see cref="Targets"/>. <see cref="HasTarget"/> also stays true for the old targets.</summary>
    void SetTargets(IReadOnlyList<string> targets);
}

public sealed class EffectConfig(EffectConfigVO vo) : IEffectConfig
{
    private readonly HashSet<string> targetsMap = [.. vo.targets ?? []];
    private readonly Dictionary<int, double> values = vo.values ?? [], valuesByStages = vo.valuesStages ?? [];
    private float? sourceFactor;

    public int Id => vo.effectId;
    public string Action => EffectName.Name;
    public EffectModifierType ModifierType => vo.modifier == "factor" ? EffectModifierType.FACTOR : EffectModifierType.VALUE;
    public int Duration => vo.duration;
    public string? Type => vo.type;
    public string? Source => vo.source;
    public EffectActionName EffectName { get; } = EffectActionName.GetEffectNameForString(vo.action ?? "");
    public IReadOnlyList<string> Origins { get; } = vo.origins ?? [];
    public IReadOnlyList<string> Targets { get; private set; } = vo.targets ?? [];
    public IEffectMetaData? EffectMetaData { get; } = vo.metadata is null ? null : new EffectMetaData(vo.metadata);
    public float SourceFactor => sourceFactor ?? 0;
    public bool CanExpire => Duration > 0;
    public int? ProxyEffectId => vo.relatedEffectId == 0 ? null : vo.relatedEffectId;
    public string? ProxyBuildingId => vo.proxyBuildingId;
    public int MaxFactorLevel => values.Keys.Append(0).Max();

    public int GetValueByLevel(int level) => (int)MathF.Ceiling(GetFactorByLevel(level));

    public int GetValueByStage(int stage) => (int)MathF.Ceiling(GetFactorByStage(stage));

    public int GetValueByLevelAndStage(int level, int stage) => GetValueByLevel(level) + GetValueByStage(stage);

    public float GetFactorByLevel(int level) => Rescale(values.GetValueOrDefault(level));

    public float GetFactorByStage(int stage) => Rescale(valuesByStages.GetValueOrDefault(stage));

    public float GetFactorByLevelAndStage(int level, int stage) => GetFactorByLevel(level) + GetFactorByStage(stage);

    public float GetOriginalValue(int level) => (float)values.GetValueOrDefault(level);

    public float GetOriginalValueByStage(int stage) => (float)valuesByStages.GetValueOrDefault(stage);

    public bool HasOrigin(string id) => Origins.Contains(id);

    public bool HasTarget(string id, int? optionId = null) => targetsMap.Contains(optionId is null ? id : $"{id}::{optionId}");

    public void SetTargets(IReadOnlyList<string> targets) => targetsMap.UnionWith(Targets = targets);

    public void UpdateValueBySource(float factor) => sourceFactor = factor;

    private float Rescale(double value) => (float)(value * (sourceFactor ?? 1));
}
