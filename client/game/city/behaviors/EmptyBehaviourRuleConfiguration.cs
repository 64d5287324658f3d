using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>Serves a map that has not been given its rules yet.</summary>
public sealed class EmptyBehaviourRuleConfiguration : IBehaviorRuleConfiguration
{
    public static readonly EmptyBehaviourRuleConfiguration SINGLE_INSTANCE = new();

    public IReadOnlyList<IBehaviorInfo> GetEnterBehaviourInfos(CityEntityState state, CityActionState? mode, ICityEntity proxy)
    {
        ErrorTracking.Log("Empty Behaviour Configuration used for Enter");
        return [];
    }

    public IReadOnlyList<IBehaviorInfo> GetClickBehaviourInfos(CityEntityState state, CityActionState? mode, ICityEntity proxy)
    {
        ErrorTracking.Log("Empty Behaviour Configuration used for click");
        return [];
    }
}
