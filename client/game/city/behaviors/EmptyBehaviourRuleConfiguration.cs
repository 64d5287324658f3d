/*
 * Answers both the enter and the click query with an empty list, never null, whatever the state,
 * mode or entity, and logs the call so that reliance on these empty rules shows up.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>A configuration without rules. A map uses it until it has received its own rules.</summary>
public sealed class EmptyBehaviourRuleConfiguration : IBehaviorRuleConfiguration
{
    /// <summary>
    /// Instances hold no state, so one can be shared.
    /// </summary>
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
