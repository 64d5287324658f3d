using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Effects;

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
