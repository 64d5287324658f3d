using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>
/// Decides which behaviours an entity has in one kind of city. A returned list is valid only until the next call.
/// </summary>
public interface IBehaviorRuleConfiguration
{
    /// <summary>The behaviours that show the state of an entity, such as a bubble or an animation.</summary>
    IReadOnlyList<IBehaviorInfo> GetEnterBehaviourInfos(CityEntityState state, CityActionState? mode, ICityEntity proxy);

    /// <summary>The behaviours that a tap on the entity runs.</summary>
    IReadOnlyList<IBehaviorInfo> GetClickBehaviourInfos(CityEntityState state, CityActionState? mode, ICityEntity proxy);
}
