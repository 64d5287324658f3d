using Tessary.Api.Records;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>The boosts of one resource. A building's own boost replaces the boost of the whole city.</summary>
public interface IActiveBoost
{
    bool IsModifierFactor(BoostCategory category, int entityId);
    float GetValue(BoostCategory category, int entityId);
    bool HasBoost(BoostCategory category, int entityId);
}

public sealed class ActiveBoost : IActiveBoost
{
    private readonly Dictionary<BoostCategory, BoostConfig> boostConfigs = [];
    private readonly Dictionary<(BoostCategory, int EntityId), BoostConfig> localBoostConfigs = [];

    /// <summary>If a building or the whole city has several boosts of one category, only the first is used.</summary>
    public ActiveBoost(ActiveBoostVO vo)
    {
        foreach (var source in vo.sources ?? [])
        {
            var config = new BoostConfig(source);
            if (source is LocalBoostSourceVO local)
                localBoostConfigs.TryAdd((config.Category, local.cityMapEntityId), config);
            else
                boostConfigs.TryAdd(config.Category, config);
        }
    }

    public bool IsModifierFactor(BoostCategory category, int entityId) =>
        GetBoost(category, entityId)?.Modifier == BoostModifierType.FACTOR;

    public float GetValue(BoostCategory category, int entityId) => GetBoost(category, entityId)?.Value ?? 0;

    public bool HasBoost(BoostCategory category, int entityId) => GetValue(category, entityId) > 0;

    private BoostConfig? GetBoost(BoostCategory category, int entityId) =>
        localBoostConfigs.GetValueOrDefault((category, entityId)) is { Value: > 0 } local
            ? local
            : boostConfigs.GetValueOrDefault(category);
}
